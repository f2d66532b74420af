/*
 * Adds the messenger's events to the shared EventDetails interface, so that their names and
 * details are checked by type. It exists for the compiler alone; undefined stands for an event
 * without details.
 */
import type { TargetedAnnouncement } from './state/announcementsState';

/**
 * Merges with the interface in that module, so the path has to follow if the module moves.
 */
declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'announcement:cancelEditing': undefined;
    'announcement:forceReload': undefined;
    'announcement:loaded': TargetedAnnouncement | undefined;
    /** @closes */
    'announcement:onDeleted': undefined;
    'announcement:onEdit': undefined;
    /** @unsaved */
    'announcement:onModified': boolean;
    /** @closes */
    'announcement:onSaved': undefined;
    'announcement:onValidated': boolean;
    'announcement:open': string;
    'announcement:submit': undefined;
    /** @closes */
    'chat:onClose': undefined;
    'chat:onEdit': undefined;
    'chat:onImageClick': { type: 'link'; src: string };
    'chat:refreshTabs': undefined;
    'chat:submit': undefined;
    'chat:updateUnreadMessagesCount': { unreadMessagesCount: number };
  }
}
