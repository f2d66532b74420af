/*
 * Calls `createAnnouncements` anew whenever the messenger's records are made.
 */
import { createAnnouncements } from './announcements';

export const createMessengerRecords = () => ({ announcements: createAnnouncements() });
