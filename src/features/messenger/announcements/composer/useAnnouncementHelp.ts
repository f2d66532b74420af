import { useFormContext } from 'react-hook-form';
import { useMessagingPreferences } from '../../../../core/messaging/MessagingPreferencesContext';
import { CopilotTopic } from '../../../../core/vocabulary/CopilotTopic';
import { useWritingHelp } from '../../../composer/shared/writingHelp/useWritingHelp';
import { CopilotAttributeName } from '../../../feed/shared/copilotVocabulary';
import type { AnnouncementFields } from './announcementFields';

/** The writing help of the composer, which a survey has no use for. The assistant learns whom it writes to. */
export function useAnnouncementHelp(isSurvey: boolean) {
  const { getValues } = useFormContext<AnnouncementFields>();
  const { isAnnouncementCoPilotEnabled } = useMessagingPreferences();
  return useWritingHelp({
    topic: CopilotTopic.Announcements,
    isOffered: isAnnouncementCoPilotEnabled && !isSurvey,
    describe() {
      const names = getValues('options').flatMap(({ displayName }) => displayName || []);
      return {
        postCategory: 'Promotion',
        extraAttributes: [
          { name: CopilotAttributeName.RecipientNames, value: names.join() },
          { name: CopilotAttributeName.RecipientsCount, value: names.length },
        ],
      };
    },
  });
}
