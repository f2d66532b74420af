import { useFormContext } from 'react-hook-form';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { callPath } from '../../../core/rest/callPath';
import { isNoConnection } from '../../../core/rest/createApiClient';
import { readRecords } from '../../../core/rest/readRecords';
import { type PageAnswer, readPageMeta } from '../../../core/rest/recordPages';
import { useAppContext } from '../../../core/session/AppContext';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useSubmit } from '../../../ui/forms/useSubmit';
import { sendTextOnce } from '../../composer/shared/sendTextOnce';
import { PostStatus } from '../../content/api/contentRecords';
import type { Post } from '../api/postRecords';
import { describePostsPage, NO_FILTER, POSTS_PAGE_SIZE } from '../api/postsPage';
import { MobileFeedViews } from './MobileFeedViews';
import { type PostFields, type SentPost, writePost, writeSurveyPost } from './postFields';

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

  const create = (post: SentPost) =>
    sendTextOnce(
      post,
      (record) => api.post('v1/newsfeed', { record }),
      async ({ status }) => {
        const isScheduled = status === PostStatus.Scheduled;
        const filter = { ...NO_FILTER, authorOnly: !isScheduled, scheduledOnly: isScheduled };
        const { url, params } = describePostsPage({ page: 0, size: POSTS_PAGE_SIZE, searchText: '', filter });
        const answer = await api.get<PageAnswer<Post>>(url, params);
        // Fails on what is no list: there, the post would seem not to have arrived, and go out twice.
        readPageMeta(answer, 0);
        return readRecords(answer.records);
      },
    );

  return useSubmit<PostFields>(async (fields) => {
    const record = view === MobileFeedViews.Survey ? writeSurveyPost(fields) : writePost(fields, stored);
    const id = stored?.objectId;
    try {
      await (id ? api.put(callPath`v1/newsfeed/${id}`, { record }) : create(record));
    } catch (error) {
      dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.onPostSaveFailed, error);
      // The notice above the form says so.
      if (!isNoConnection(error)) showMessage('error');
      return;
    }
    if (view !== MobileFeedViews.Survey) recordSentText(record.message);
    reset(fields);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.onPostSaved, record);
    if (!id) onCreated();
  }, isComplete);
}
