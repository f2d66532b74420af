/*
 * Gives the message field of the writing help its check, with a text for each problem.
 */
import { useTexts } from '../../../../i18n/useTexts';
import { findMessageProblem } from '../../../composer/shared/findMessageProblem';
import { MessageField } from '../../../composer/shared/MessageField';
import type { WritingHelp } from '../../../composer/shared/writingHelp/useWritingHelp';

export function AnnouncementMessageField({ editor }: Pick<WritingHelp, 'editor'>) {
  const { t } = useTexts(['messenger', 'feed']);

  // Any problem other than "required" is shown as a message that is too long. Without a problem,
  // the empty result of findMessageProblem is passed on as it is.
  function validate(html: string) {
    const problem = findMessageProblem(html);
    if (problem === 'required') return t('required');
    return problem && t('feed:message-too-long');
  }

  return (
    <MessageField
      {...editor}
      id="tavrin_consCC_messages_Announcement_NewAnnouncement_Message_area"
      validate={validate}
    />
  );
}
