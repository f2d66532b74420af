import type { CallGroup } from '../../host/hostCalls';

/** How the app opens these screens. The first call of a page is the one it opens with. */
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
