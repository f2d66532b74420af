/*
 * Lists newsfeed calls as strings with sample arguments. The first group opens views on the
 * `index` page; the second names no page and acts on a newsfeed that is already open.
 */
import type { CallGroup } from '../../host/hostCalls';

export const feedCalls: CallGroup[] = [
  {
    title: 'Newsfeed',
    page: 'index',
    calls: [
      'newsfeedRenderFeed()',
      'newsfeedRenderSinglePost({"objectId":"post-tip-change"})',
      'newsfeedRenderEditPost({"objectId":"post-tip-change","message":"<p>Weekly tips</p>"})',
      'newsfeedRenderNewPost()',
      'newsfeedRenderNewSurvey()',
      'moderationRender()',
    ],
  },
  {
    title: '… the open newsfeed',
    calls: [
      'newsfeedForceRefresh()',
      'newsfeedChangeLocation("loc-sunset")',
      'newsfeedSubmitPost()',
      'newsfeedScrollTop()',
    ],
  },
];
