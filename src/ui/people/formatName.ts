/*
 * Joins the parts of a name that are there and shortens them with `cutLabel`; the short form first
 * reduces the last name.
 */
import { cutLabel } from '../text/cutLabel';
import type { Person } from './avatarPicture';

type Names = Pick<Person, 'firstName' | 'lastName'>;

/** Maya Ortiz. */
export const formatName = ({ firstName, lastName }: Names) =>
  cutLabel([firstName, lastName].filter(Boolean).join(' '));

/** Maya O. */
export const formatShortName = ({ firstName, lastName }: Names) =>
  formatName({ firstName, lastName: lastName && `${lastName.charAt(0)}.` });
