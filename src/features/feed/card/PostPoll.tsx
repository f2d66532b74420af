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
  /** The post is open. The list behind it draws the same poll a second time, out of sight. */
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
          // The poll in the list begins anew when the opened post closes: it then shows what was chosen there.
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
