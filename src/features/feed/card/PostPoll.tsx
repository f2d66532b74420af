import { callPath } from '../../../core/rest/callPath';
import { useAppContext, useCurrentProfile } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { OnDemand } from '../../../ui/OnDemand';
import { hasAnswers, type Poll } from '../../content/shared/poll/pollRecords';
import { useReadOnlyViewer } from '../actions/useReadOnlyViewer';
import type { Post } from '../api/postRecords';
import { FeedView, selectFeed } from '../state/feedSlice';
import { selectPosts, updatePost } from '../state/postsSlice';

interface PostPollProps {
  post: Post;
  poll: Poll;
  /** The post was opened from the list, where the same poll stays out of sight. */
  isAlone: boolean;
}

export function PostPoll({ post: { objectId: id, sender }, poll, isAlone }: PostPollProps) {
  const { quietApi } = useAppContext();
  const dispatch = useStoreDispatch();
  const isReadOnly = useReadOnlyViewer();
  const isOwn = useCurrentProfile()?.memberId === sender.id;
  const isHidden = useStoreSelector(
    (state) => !isAlone && selectFeed(state).view === FeedView.Post && selectPosts(state).currentId === id,
  );
  return (
    <OnDemand load={loadForm}>
      {({ PollForm }) => (
        <PollForm
          // Once it shows again, it begins with what has been chosen in the opened post.
          key={String(isHidden && !hasAnswers(poll))}
          poll={poll}
          fetchPoll={async () =>
            (await quietApi.get<{ record?: Post }>(callPath`v1/newsfeed/${id}`)).record?.poll
          }
          showResults={poll.showResults || isOwn}
          disabled={isReadOnly}
          onAnswer={({ questions }) =>
            dispatch(updatePost({ id, attributes: { poll: { ...poll, questions } } }))
          }
        />
      )}
    </OnDemand>
  );
}

const loadForm = () => import('../../content/shared/poll/PollForm');
