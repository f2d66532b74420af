import { useFormContext } from 'react-hook-form';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import type { ApiClient } from '../../../core/rest/ApiClient';
import { callPath } from '../../../core/rest/callPath';
import { isNoConnection } from '../../../core/rest/createApiClient';
import { findLatest } from '../../../core/rest/findLatest';
import { readRecords } from '../../../core/rest/readRecords';
import { type PageAnswer, readPageMeta } from '../../../core/rest/recordPages';
import { useAppContext, useCurrentProfile } from '../../../core/session/AppContext';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useSubmit } from '../../../ui/forms/useSubmit';
import { joinEdits } from '../../composer/shared/joinEdits';
import { sendTextOnce } from '../../composer/shared/sendTextOnce';
import { useKnownTexts } from '../../composer/shared/useKnownTexts';
import type { FeedFilter, Post } from '../api/postRecords';
import { describePostsPage, NO_FILTER, POSTS_PAGE_SIZE } from '../api/postsPage';
import { readPost } from '../api/readPost';
import { MobileFeedViews } from './MobileFeedViews';
import { type PostFields, readPostFields, type SentPost, writePost, writeSurveyPost } from './postFields';

interface PostSaverOptions {
  view: MobileFeedViews;
  /** The post that is being edited. */
  stored?: Post;
  onCreated: () => void;
  /** False while something is still on its way into the post. */
  isComplete: () => boolean;
  /** Tells the writing help which text was sent in the end. */
  recordSentText: (html: string) => void;
}

/** Sends what the form holds, and tells the app how that went. After a failure the form is as it was. */
export function usePostSaver(options: PostSaverOptions) {
  const { view, stored, onCreated, isComplete, recordSentText } = options;
  const { api, quietApi } = useAppContext();
  const memberId = useCurrentProfile()?.memberId;
  const { reset } = useFormContext<PostFields>();
  const showMessage = useSnackbarMessage();

  async function fetchOwn(client: ApiClient, filter: Partial<FeedFilter>) {
    const { url, params } = describePostsPage({
      page: 0,
      size: POSTS_PAGE_SIZE,
      searchText: '',
      filter: { ...NO_FILTER, ...filter },
    });
    const answer = await client.get<PageAnswer<Post>>(url, params);
    // Fails on an answer that is no list: the post would seem not to have arrived, and go out twice.
    readPageMeta(answer, 0);
    return readRecords(answer.records);
  }

  /** Also asks for scheduled posts: since the first try, the author may have changed when the post goes out. */
  const fetchNewest = async (client: ApiClient) => {
    const filters = [{ authorOnly: true }, { scheduledOnly: true }];
    return (await Promise.all(filters.map((filter) => fetchOwn(client, filter)))).flat();
  };

  const findKnown = useKnownTexts(() => fetchNewest(quietApi), !stored);

  const update = (id: string, record: SentPost) => api.put(callPath`v1/newsfeed/${id}`, { record });

  /** The post may have been changed since the form was opened: in another tab, or on the phone. */
  async function writeOverStored(fields: PostFields) {
    if (!stored) return writePost(fields);
    const path = callPath`v1/newsfeed/${stored.objectId}`;
    const answer = await findLatest(() => api.get<{ record?: Post | null }>(path));
    const current = readPost({ ...stored, ...answer?.record });
    return writePost(joinEdits(fields, readPostFields(stored), readPostFields(current)), current);
  }

  const create = (record: SentPost, draftId: string) =>
    sendTextOnce({
      name: `post of ${memberId}`,
      draftId,
      sent: record,
      fetchNewest: () => fetchNewest(api),
      findKnown,
      send: () => api.post('v1/newsfeed', { record }),
      change: (id) => update(id, record),
    });

  return useSubmit<PostFields>(async (fields) => {
    const id = stored?.objectId;
    let record: SentPost;
    try {
      record = view === MobileFeedViews.Survey ? writeSurveyPost(fields) : await writeOverStored(fields);
      await (id ? update(id, record) : create(record, fields.draftId));
    } catch (error) {
      dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.onPostSaveFailed, error);
      // A lost connection shows in the notice above the form.
      if (!isNoConnection(error)) showMessage('error');
      return;
    }
    if (view !== MobileFeedViews.Survey) recordSentText(record.message);
    reset(fields);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.onPostSaved, record);
    if (!id) onCreated();
  }, isComplete);
}
