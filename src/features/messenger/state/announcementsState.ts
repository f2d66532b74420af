import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { NO_PAGE, type RecordPage } from '../../../core/rest/recordPages';
import type { Attachment } from '../../../ui/attachments/attachmentRecords';
import type { PostStatus, Sender } from '../../content/api/contentRecords';
import type { Poll } from '../../content/shared/poll/pollRecords';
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
  /** It has been deleted, or is no longer for this person. */
  hidden?: boolean;
}

export type StoredRecipient = Omit<RecipientOption, 'optionType'>;

interface AnnouncementsState extends RecordPage<TargetedAnnouncement> {
  /** The id of the open announcement. */
  currentId: string | null;
  unreadCount: number;
}

const initialState: AnnouncementsState = {
  currentId: null,
  unreadCount: 0,
  meta: NO_PAGE,
  list: [],
  entities: {},
};

type Page = PayloadAction<RecordPage<TargetedAnnouncement>>;
type Change<Fields> = PayloadAction<{ id: string } & Fields>;

export const announcementsSlice = createSlice({
  name: 'announcements',
  initialState,
  reducers: {
    /** Starts the list anew. */
    setAnnouncements(state, { payload }: Page) {
      takeIn(state, payload);
      state.list = payload.list;
    },
    /** Adds a page at the end of the list. */
    addAnnouncements(state, { payload }: Page) {
      takeIn(state, payload);
      state.list.push(...payload.list);
    },
    setCurrentAnnouncementId(state, { payload }: PayloadAction<string | null>) {
      state.currentId = payload;
    },
    setUnreadAnnouncementsCount(state, { payload }: PayloadAction<number>) {
      state.unreadCount = payload;
    },
    setAnnouncementReaction(state, { payload }: Change<{ reaction: 'Like' | null }>) {
      const { reaction, reactionCount = 0 } = state.entities[payload.id] ?? {};
      if (Boolean(reaction) === Boolean(payload.reaction)) return;
      update(state, payload.id, {
        reaction: payload.reaction,
        reactionCount: reactionCount + (payload.reaction ? 1 : -1),
      });
    },
    setAnnouncementAcknowledged(state, { payload: id }: PayloadAction<string>) {
      const { acknowledgementCount = 0 } = state.entities[id] ?? {};
      update(state, id, { acknowledged: true, acknowledgementCount: acknowledgementCount + 1 });
    },
    setAnnouncementRead(state, { payload: id }: PayloadAction<string>) {
      const { readCount = 0 } = state.entities[id] ?? {};
      update(state, id, { read: true, readCount: readCount + 1 });
    },
    updateAnnouncement(state, { payload }: Change<{ changes: Partial<TargetedAnnouncement> }>) {
      update(state, payload.id, payload.changes);
    },
  },
});

export const {
  setAnnouncements,
  addAnnouncements,
  setCurrentAnnouncementId,
  setUnreadAnnouncementsCount,
  setAnnouncementReaction,
  setAnnouncementAcknowledged,
  setAnnouncementRead,
  updateAnnouncement,
} = announcementsSlice.actions;

/** Adds what has loaded. What is known of an announcement stays: not every answer says all of it. */
function takeIn(state: AnnouncementsState, { meta, entities }: RecordPage<TargetedAnnouncement>) {
  state.meta = meta;
  for (const [id, announcement] of Object.entries(entities)) {
    state.entities[id] = { ...state.entities[id], ...announcement };
  }
}

function update({ entities }: AnnouncementsState, id: string, changes: Partial<TargetedAnnouncement>) {
  if (entities[id]) Object.assign(entities[id], changes);
}
