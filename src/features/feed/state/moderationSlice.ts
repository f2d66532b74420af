/*
 * Holds the pages of moderation reports together with the id of the one that is open. A page is
 * either joined to the list or takes its place, and then a filled first page closes the open
 * report. A refresh is the exception and keeps it open.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { joinPages, NO_PAGE, type RecordPage } from '../../../core/rest/recordPages';
import { joinStore } from '../../../core/store/joinStore';
import type { ModerationReport } from '../api/reportRecords';

/** Reports by `moderationReportKey`. */
export interface ModerationState extends RecordPage<ModerationReport> {
  /** The report that is open in the detail panel. */
  currentId: string | null;
}

const initialState: ModerationState = { currentId: null, meta: NO_PAGE, list: [], entities: {} };

const moderationSlice = createSlice({
  name: 'moderation',
  initialState,
  reducers: {
    addReportsPage(moderation, { payload }: PayloadAction<RecordPage<ModerationReport>>) {
      Object.assign(moderation, joinPages(moderation, payload));
      closeOnNewList(moderation);
    },
    setReportsPage(moderation, { payload }: PayloadAction<RecordPage<ModerationReport>>) {
      Object.assign(moderation, payload);
      closeOnNewList(moderation);
    },
    /** As `setReportsPage`, but a report that somebody is reading stays open, also when the list no longer has it. */
    refreshReports(moderation, { payload }: PayloadAction<RecordPage<ModerationReport>>) {
      const { currentId, entities } = moderation;
      // Read before the assignment below, which replaces `entities` and may drop the open report.
      const open = currentId && entities[currentId];
      Object.assign(moderation, payload);
      // The payload is spread last, so a newer record of the open report wins over the kept one.
      if (open) moderation.entities = { [currentId]: open, ...payload.entities };
    },
    // Empties the list and the records, but the id of the open report outlasts it.
    clearModeration: ({ currentId }) => ({ ...initialState, currentId }),
    updateModeration(
      { entities },
      { payload: { id, attributes } }: PayloadAction<{ id: string; attributes: Partial<ModerationReport> }>,
    ) {
      entities[id] = { ...entities[id], ...attributes } as ModerationReport;
    },
    setCurrentModerationId(moderation, { payload }: PayloadAction<string | null>) {
      moderation.currentId = payload;
    },
  },
});

export const selectModeration = joinStore(moderationSlice);

function closeOnNewList(moderation: ModerationState) {
  // Runs after the page is in the state, since it reads the new `meta` and `list`. Later pages and
  // an empty first page leave the report open.
  if (moderation.meta.page === 0 && moderation.list.length) moderation.currentId = null;
}

export const {
  addReportsPage,
  setReportsPage,
  refreshReports,
  clearModeration,
  updateModeration,
  setCurrentModerationId,
} = moderationSlice.actions;
