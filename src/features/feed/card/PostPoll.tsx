import { useCurrentProfile } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import { OnDemand } from '../../../ui/OnDemand';
import type { Post } from '../api/postRecords';
import type { Poll } from '../shared/poll/pollRecords';
import { useReadOnlyViewer } from '../shared/useReadOnlyViewer';
import { updatePost } from '../state/postsSlice';

interface PostPollProps {
  post: Post;
  poll: Poll;
}

export function PostPoll({ post: { objectId: id, sender }, poll }: PostPollProps) {
  const dispatch = useStoreDispatch();
  const isReadOnly = useReadOnlyViewer();
  const isOwn = useCurrentProfile()?.memberId === sender.id;
  return (
    <OnDemand load={loadForm}>
      {({ PollForm }) => (
        <PollForm
          poll={poll}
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

const loadForm = () => import('../shared/poll/PollForm');
