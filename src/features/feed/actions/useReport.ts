import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useTexts } from '../../../i18n/useTexts';
import { useOwnDialog } from '../../../ui/dialogs/useOwnDialog';
import { useReportPostMutation } from '../api/postsApi';
import type { ModerationReportType } from '../api/reportRecords';
import { useDoneMessage } from './useDoneMessage';

/** Gives the function that asks whether to report something, and does. It tells whether a moderator has it now. */
export function useReport() {
  const { t } = useTexts('feed');
  const showDone = useDoneMessage();
  const openDialog = useOwnDialog();
  const [reportPost] = useReportPostMutation();
  return async (type: ModerationReportType, messageId: string, title: string) => {
    const isSure = await openDialog(async () => (await import('./ReportDialog')).ReportDialog, { title });
    if (!isSure) return false;
    const { error } = await reportPost({
      messageId,
      type,
      errorHandlingStrategy: ErrorHandlingStrategy.Toast,
    });
    if (!error) showDone(t('reported-successfully'));
    return !error;
  };
}
