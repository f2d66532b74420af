/*
 * Lists example calls as text, grouped under a title and mostly tied to a page. The last group
 * names no page, as its calls act on whatever is open. "announcement-1" is the id of the newest
 * example announcement.
 */
import type { CallGroup } from '../../host/hostCalls';

export const messengerCalls: CallGroup[] = [
  {
    title: 'Chat',
    page: 'index',
    calls: ['chatRender({"appId":"usual","userId":"member-2","accessToken":"stand-in"})'],
  },
  {
    title: 'New announcement',
    page: 'announcement_create',
    calls: ['announcementCreateRender()', 'announcementCreateSurveyRender()'],
  },
  { title: 'Announcements', page: 'announcement_list', calls: ['announcementListRender()'] },
  {
    title: 'One announcement',
    page: 'announcement_view',
    calls: ['announcementSingleRender("announcement-1")'],
  },
  {
    title: '… the open chat or announcement',
    calls: ['channelSave()', 'channelEdit()', 'announcementSave()', 'announcementCancelEditing()'],
  },
];
