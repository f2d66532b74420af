/*
 * Turns the data of a failed search into a message for the user and, if the server has sent it,
 * its reading of the query. Data without a `record` gets the general text about timesheets.
 */
import type { AppCallError } from '../../../core/store/appBaseQuery';
import { i18n } from '../../../i18n/i18n';
import type { WorkbenchFailure, WorkbenchSearchAnswer } from './workbenchRecords';

type RefusedSearch = WorkbenchSearchAnswer & { error?: string };

/** Why a search has failed, and what the server has understood of it. */
export function toWorkbenchResult({ data }: Pick<AppCallError, 'data'>): WorkbenchFailure {
  if (!data || !('record' in data)) {
    return { errorMessage: i18n.t('taWorkbench:failed-to-fetch-timesheets') };
  }
  const { error, canonicalForm, naturalLanguage, chatId, requestId } = (data.record ?? {}) as RefusedSearch;
  // The first text that is not empty wins, the record's own before the others.
  const errorMessage = error || data.errorMessage || data.errorString || i18n.t('global:fatal-error');
  // Without both readings, the ids stay out as well.
  if (!canonicalForm || !naturalLanguage) return { errorMessage };
  return {
    errorMessage,
    chatId,
    requestId,
    queryData: { natural: naturalLanguage, canonical: canonicalForm },
  };
}
