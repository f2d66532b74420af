/*
 * Reads the creation date as UTC and shows it relative to now; a missing or empty date skips the
 * parser and is passed on as it is.
 */
import { parseUtcText } from '../../../../core/dates/formatDates';
import { useTexts } from '../../../../i18n/useTexts';
import { RelativeTime } from '../../../content/shared/RelativeTime';
import type { TargetedAnnouncement } from '../../state/announcementsState';

export function AnnouncementTime({ createdDate }: Pick<TargetedAnnouncement, 'createdDate'>) {
  const { t } = useTexts('global');
  return <RelativeTime date={createdDate && parseUtcText(createdDate)} justNow={t('just-now')} />;
}
