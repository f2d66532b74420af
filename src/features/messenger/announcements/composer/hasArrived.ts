import { parseUtcText } from '../../../../core/dates/formatDates';
import { moment } from '../../../../core/dates/moment';
import type { ApiClient } from '../../../../core/rest/ApiClient';
import { removeTags } from '../../../../ui/text/stripTags';
import { fetchTargetedAnnouncements } from '../announcementCalls';
import type { SentAnnouncement } from './announcementFields';

/** Somebody tries again within this time. It also covers a phone whose clock is a little off. */
const RECENT_MINUTES = 15;

/** Whether the server has an announcement although sending it failed. Sent again, everybody would get it twice. */
export async function hasArrived(api: ApiClient, sent: SentAnnouncement) {
  const { entities } = await fetchTargetedAnnouncements(api, 0, '');
  return Object.values(entities).some(
    ({ title, message, createdDate }) =>
      title === sent.title &&
      readText(message) === readText(sent.message) &&
      Math.abs(moment().diff(parseUtcText(createdDate ?? ''), 'minutes')) < RECENT_MINUTES,
  );
}

const readText = (html?: string | null) => removeTags(html ?? '').trim();
