import { PostDates } from '../../../content/shared/PostDates';
import type { TargetedAnnouncement } from '../../state/announcementsState';

/** When it was delivered. Its sender also sees when it will be. */
export function AnnouncementDate({ announcement }: { announcement: TargetedAnnouncement }) {
  const { sender, createdDate, deliveryDate } = announcement;
  const dates = { createdDate: createdDate ?? '', deliveryDate };
  return <PostDates post={{ sender: sender ?? { id: '', displayName: '' }, ...dates }} />;
}
