import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { hasText } from '../../composer/shared/findMessageProblem';
import { useFormReport } from '../../composer/shared/useFormReport';
import { MobileFeedViews } from './MobileFeedViews';
import type { PostFields } from './postFields';

/** Tells the app whether leaving would lose something, and whether its button can send the post. */
export function usePostReport(view: MobileFeedViews) {
  useFormReport<PostFields>(({ values, isDirty, errors }) => {
    // A file that could not be attached keeps nobody from sending the rest.
    const { images, videos, attachedFiles, ...problems } = errors;
    const isComplete = view === MobileFeedViews.Survey || hasText(values.message);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.onPostModified, isDirty);
    dispatchIntegrationEvent(
      INTEGRATION_EVENTS.feed.onPostValidated,
      isComplete && Object.keys(problems).length === 0,
    );
  });
}
