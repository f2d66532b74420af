import type { OpenedAttachment } from '../../core/bridge/integrationEvents';
import type { DeliveryVariant } from '../composer/shared/schedule/useSchedule';
import type { Post } from './api/postRecords';
import type { SentPost } from './composer/postFields';
import type { FeedView } from './state/feedSlice';

declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'feed:createNewPostClicked': undefined;
    'feed:createNewSurveyClicked': undefined;
    'feed:editPostClicked': Post;
    'feed:loadOnePost': undefined;
    'feed:onAttachmentClick': OpenedAttachment;
    'feed:onFeedRead': undefined;
    /** @unsaved Whether the composer holds something that would be lost. */
    'feed:onPostModified': boolean;
    /** What the API client failed with. */
    'feed:onPostSaveFailed': unknown;
    /** @closes */
    'feed:onPostSaved': SentPost;
    /** Whether the composer's text can be sent. */
    'feed:onPostValidated': boolean;
    'feed:scrollTop': undefined;
    'feed:setView': { view: FeedView; post: Post };
    'feed:submit': undefined;
    'feed:togglePostCreationMode': { newDeliveryVariant: DeliveryVariant };
    'moderation:onPostModerated': undefined;
  }
}
