import { PollForm } from '../../../feed/shared/poll/PollForm';
import { useAnnouncementsState } from '../../shared/MessengerStateProvider';
import { type TargetedAnnouncement, updateAnnouncementEntity } from '../../state/announcementsState';
import { useIsOwnAnnouncement } from '../currentAnnouncement';

/** A survey has questions in the place of a message. */
export function AnnouncementSurvey({ announcement }: { announcement: TargetedAnnouncement }) {
  const { dispatch } = useAnnouncementsState();
  const isOwn = useIsOwnAnnouncement(announcement);
  const { objectId, poll } = announcement;
  if (!poll) return null;
  return (
    <PollForm
      questionNumber
      poll={poll}
      type="TargetedAnnouncement"
      showResults={poll.showResults || isOwn}
      onAnswer={({ questions }) =>
        dispatch(updateAnnouncementEntity(objectId, { poll: { ...poll, questions } }))
      }
    />
  );
}
