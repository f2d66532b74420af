import { useFormContext } from 'react-hook-form';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useAppContext } from '../../../core/session/AppContext';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useSubmit } from '../../composer/shared/useSubmit';
import type { Post } from '../api/postRecords';
import { MobileFeedViews } from '../shared/MobileFeedViews';
import { type PostFields, writePost, writeSurvey } from './postFields';

interface PostSaverOptions {
  view: MobileFeedViews;
  /** The post that is being edited. */
  stored?: Post;
  onCreated: () => void;
  /** False while something is still on its way into the post. */
  isComplete: () => boolean;
  /** Tells the writing help how the text has gone out. */
  recordSentText: (html: string) => void;
}

/** Sends what the form holds, and tells the app how that went. After a failure the form is as it was. */
export function usePostSaver(options: PostSaverOptions) {
  const { view, stored, onCreated, isComplete, recordSentText } = options;
  const { api } = useAppContext();
  const { reset } = useFormContext<PostFields>();
  const showMessage = useSnackbarMessage();

  return useSubmit<PostFields>(async (fields) => {
    const record = view === MobileFeedViews.Survey ? writeSurvey(fields) : writePost(fields, stored);
    const id = stored?.objectId;
    try {
      await (id ? api.put(`v1/newsfeed/${id}`, { record }) : api.post('v1/newsfeed', { record }));
    } catch (error) {
      dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.onPostSaveFailed, error);
      showMessage('error');
      return;
    }
    if (view !== MobileFeedViews.Survey) recordSentText(record.message);
    reset(fields);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.onPostSaved, record);
    if (!id) onCreated();
  }, isComplete);
}
