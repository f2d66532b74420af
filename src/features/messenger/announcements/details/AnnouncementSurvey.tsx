/*
 * Feeds the poll of an announcement to the shared poll form and writes the answered questions back
 * to the messenger state, from where they return through `announcement`.
 */
import { useAppContext } from '../../../../core/session/AppContext';
import { PollForm } from '../../../content/shared/poll/PollForm';
import { useMessengerDispatch } from '../../shared/MessengerStateProvider';
import { type TargetedAnnouncement, updateAnnouncement } from '../../state/announcementsState';
import { fetchTargetedAnnouncement } from '../announcementCalls';
import { useIsOwnAnnouncement } from '../currentAnnouncement';

/** A survey has questions in the place of a message. */
export function AnnouncementSurvey({ announcement }: { announcement: TargetedAnnouncement }) {
  const { quietApi } = useAppContext();
  const dispatch = useMessengerDispatch();
  const isOwn = useIsOwnAnnouncement(announcement);
  const { objectId, poll } = announcement;
  if (!poll) return null;
  // The sender sees the results even when the poll keeps them from others. An answer brings only
  // `questions`, so the rest of the poll is spread in beside them, or it would be missing from the
  // new value.
  return (
    <PollForm
      questionNumber
      poll={poll}
      fetchPoll={async () => (await fetchTargetedAnnouncement(quietApi, objectId)).entities[objectId]?.poll}
      type="TargetedAnnouncement"
      showResults={poll.showResults || isOwn}
      onAnswer={({ questions }) =>
        dispatch(updateAnnouncement({ id: objectId, changes: { poll: { ...poll, questions } } }))
      }
    />
  );
}
