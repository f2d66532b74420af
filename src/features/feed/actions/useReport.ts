/*
 * Asks the user to confirm in a dialog, sends the report through `reportPost` and then says that
 * it has worked. The result is false both when the user declines and when the call fails.
 */
import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { useOwnDialog } from '../../../ui/dialogs/useOwnDialog';
import type { ModerationReportType } from '../api/reportRecords';
import { sendPostCall } from '../api/sendPostCall';
import { showDone } from './showDone';

/** Gives the function that reports something, after a question. It tells whether the server has the report. */
export function useReport() {
  const { t } = useTexts('feed');
  const openDialog = useOwnDialog();
  const dispatch = useStoreDispatch();
  return async (type: ModerationReportType, messageId: string, title: string) => {
    // The dialog's code loads only when somebody reports something.
    const isSure = await openDialog(async () => (await import('./ReportDialog')).ReportDialog, { title });
    if (!isSure) return false;
    const args = { messageId, type, errorHandlingStrategy: ErrorHandlingStrategy.Toast };
    // The outcome is read from `error`, which decides both the message and the result.
    const { error } = await dispatch(sendPostCall('reportPost', args));
    if (!error) showDone(t('reported-successfully'));
    return !error;
  };
}
