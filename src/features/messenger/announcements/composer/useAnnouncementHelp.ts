/*
 * Connects the writing help to the announcement form, and describes the chosen recipients to it by
 * name and number.
 */
import { useFormContext } from 'react-hook-form';
import { CopilotTopic } from '../../../../core/vocabulary/CopilotTopic';
import { useWritingHelp } from '../../../composer/shared/writingHelp/useWritingHelp';
import { CopilotAttributeName } from '../../../content/shared/writingHelpVocabulary';
import type { AnnouncementFields } from './announcementFields';

/** The writing help of the composer. The assistant learns whom it writes to. */
export function useAnnouncementHelp(copilotId: string | null) {
  const { getValues } = useFormContext<AnnouncementFields>();
  return useWritingHelp({
    topic: CopilotTopic.Announcements,
    copilotId,
    // The values are read when this is called, not when the hook renders, so the recipients are
    // those of that moment.
    describe() {
      // Recipients without a name drop out of both attributes: of three options with one unnamed,
      // two names are joined by a comma and the count is 2.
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
