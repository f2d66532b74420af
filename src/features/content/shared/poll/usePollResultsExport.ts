import { callPath } from '../../../../core/rest/callPath';
import { useAppContext } from '../../../../core/session/AppContext';
import { saveBlob } from '../../../../ui/attachments/openFile';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import type { PollOwnerType } from './pollRecords';

/** Gives the function that saves the results of a poll as a table. */
export function usePollResultsExport(type: PollOwnerType) {
  const { api } = useAppContext();
  const showMessage = useSnackbarMessage();
  return async (pollId: string) => {
    try {
      // As bytes: read as a text, it would lose the mark by which a spreadsheet knows how to read "Jörg".
      const table = await api.get<Blob>(callPath`polls/${pollId}/export`, { type }, undefined, 'blob');
      saveBlob(new Blob([table], { type: 'text/csv' }), 'results.csv');
    } catch {
      showMessage('error');
    }
  };
}
