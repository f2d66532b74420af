import type { OpenedAttachment } from '../../core/bridge/integrationEvents';
import type { Post } from './api/postRecords';
import type { FeedView } from './state/feedSlice';

declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'feed:createNewPostClicked': undefined;
    'feed:createNewSurveyClicked': undefined;
    'feed:editPostClicked': Post;
    'feed:loadOnePost': undefined;
    'feed:onAttachmentClick': OpenedAttachment;
    'feed:onFeedRead': undefined;
    'feed:scrollTop': undefined;
    'feed:setView': { view: FeedView; post: Post };
    'feed:submit': undefined;
  }
}
