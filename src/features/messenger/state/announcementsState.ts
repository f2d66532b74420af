import { createActionCreator } from '../../../core/store/createActionCreator';
import { mergeState } from '../../../core/store/mergeState';
import type { Attachment } from '../../../ui/attachments/attachmentRecords';
import type { PostStatus, Sender } from '../../feed/api/postRecords';
import type { Poll } from '../../feed/shared/poll/pollRecords';
import type { RecipientOption } from '../recipients/recipientCalls';

/** An announcement or a survey, as the server sends it. Dates are texts: read them with `parseUtcText`. */
export interface TargetedAnnouncement {
  objectId: string;
  title?: string | null;
  /** HTML of the row in the list. */
  previewText?: string | null;
  /** HTML. */
  message?: string | null;
  /** The language of the message. */
  locale?: string;
  sender?: Sender | null;
  createdDate?: string | null;
  status?: PostStatus;
  /** When it is, or was, delivered, if that was planned. */
  deliveryDate?: string | null;
  expiryDate?: string | null;
  /** Who gets it, for its sender: people, and groups of either kind. */
  individualRecipients?: StoredRecipient[] | null;
  roleGroupNames?: StoredRecipient[] | null;
  dynamicUserGroups?: StoredRecipient[] | null;
  attachments?: Attachment[] | null;
  /** With one, it is a survey. */
  poll?: Poll | null;
  enableReactions?: boolean;
  enableAcknowledgement?: boolean;
  /** Readable off the clock even where announcements are locked. */
  enableOffClock?: boolean;
  reaction?: 'Like' | null;
  reactionCount?: number;
  acknowledged?: boolean;
  acknowledgementCount?: number;
  read?: boolean;
  readCount?: number;
  /** It has been deleted. */
  hidden?: boolean;
}

export type StoredRecipient = Omit<RecipientOption, 'optionType'>;

export interface AnnouncementsPage {
  page: number | null;
  pageCount: number | null;
  total: number | null;
  pageSize?: number;
}

type AnnouncementEntities = Record<string, TargetedAnnouncement>;

export interface AnnouncementsState {
  /** The open one. */
  currentId: string | null;
  unreadCount: number;
  /** Of the last page that came. */
  meta: AnnouncementsPage;
  /** Ids in the order of the server. */
  list: string[];
  entities: AnnouncementEntities;
}

export const initialAnnouncements: AnnouncementsState = {
  currentId: null,
  unreadCount: 0,
  meta: { page: null, pageCount: null, total: null },
  list: [],
  entities: {},
};

const listAction =
  <Type extends string>(type: Type) =>
  (meta: AnnouncementsPage, list: string[], entities: AnnouncementEntities) => ({
    type,
    payload: { meta, list, entities },
  });

/** Starts the list anew. */
export const setAnnouncements = createActionCreator(listAction('SET'));

/** Adds a page at the end of the list. */
export const addAnnouncements = createActionCreator(listAction('Add'));

export const setCurrentAnnouncementId = createActionCreator((id: string | null) => ({
  type: 'SET_CURRENT_ID',
  payload: { id },
}));

export const setUnreadAnnouncementsCount = createActionCreator((unreadCount: number) => ({
  type: 'SET_UNREAD_COUNT',
  payload: { unreadCount },
}));

export const setAnnouncementReaction = createActionCreator((id: string, reaction: 'Like' | null) => ({
  type: 'SET_REACTION',
  payload: { id, reaction },
}));

export const setAnnouncementAcknowledged = createActionCreator((id: string, acknowledged: boolean) => ({
  type: 'SET_ACKNOWLEDGE',
  payload: { id, acknowledged },
}));

export const setAnnouncementRead = createActionCreator((id: string, read: boolean) => ({
  type: 'SET_READ',
  payload: { id, read },
}));

export const updateAnnouncementEntity = createActionCreator(
  (id: string, attributes: Partial<TargetedAnnouncement>) => ({
    type: 'UPDATE',
    payload: { id, attributes },
  }),
);

export const removeAnnouncementEntity = createActionCreator((id: string) => ({
  type: 'REMOVE',
  payload: { id },
}));

export function reduceAnnouncements(state: AnnouncementsState, action: unknown): AnnouncementsState {
  const change = (id: string, attributes: Partial<TargetedAnnouncement>) =>
    mergeState(state, { entities: { [id]: attributes } });
  const count = (id: string, name: 'reactionCount' | 'acknowledgementCount' | 'readCount') =>
    state.entities[id]?.[name] ?? 0;

  if (setAnnouncements.match(action)) return mergeState(state, action.payload);
  if (addAnnouncements.match(action)) {
    return mergeState(state, { ...action.payload, list: [...state.list, ...action.payload.list] });
  }
  if (setCurrentAnnouncementId.match(action)) return { ...state, currentId: action.payload.id };
  if (setUnreadAnnouncementsCount.match(action)) return { ...state, ...action.payload };
  if (setAnnouncementReaction.match(action)) {
    const { id, reaction } = action.payload;
    return change(id, { reaction, reactionCount: count(id, 'reactionCount') + (reaction ? 1 : -1) });
  }
  if (setAnnouncementAcknowledged.match(action)) {
    const { id, acknowledged } = action.payload;
    return change(id, { acknowledged, acknowledgementCount: count(id, 'acknowledgementCount') + 1 });
  }
  if (setAnnouncementRead.match(action)) {
    const { id, read } = action.payload;
    return change(id, { read, readCount: count(id, 'readCount') + 1 });
  }
  if (updateAnnouncementEntity.match(action)) return change(action.payload.id, action.payload.attributes);
  if (removeAnnouncementEntity.match(action)) {
    const { [action.payload.id]: _removed, ...entities } = state.entities;
    return { ...state, entities, list: state.list.filter((id) => id !== action.payload.id) };
  }
  return state;
}
