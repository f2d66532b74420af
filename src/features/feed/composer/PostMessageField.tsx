/*
 * Puts the shared message editor into the post form and adds what is special to posts: a check on
 * mentions and the lookup of links.
 */
import { useCurrentProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { buildElementId } from '../../../ui/buildElementId';
import { MessageField } from '../../composer/shared/MessageField';
import type { WritingHelp } from '../../composer/shared/writingHelp/useWritingHelp';
import { findMentionedIds } from '../../content/shared/editor/findMentionedIds';
import { useUserSearch } from '../../content/shared/editor/useUserSearch';
import { useLinkPreview } from './useLinkPreview';

/** The text of a post. It can mention anybody but its author. */
export function PostMessageField({ editor }: Pick<WritingHelp, 'editor'>) {
  const { t } = useTexts('feed');
  const memberId = useCurrentProfile()?.memberId;
  const searchUser = useUserSearch('firstName,asc');
  // Runs here because this field is left out of surveys, so a survey never looks up a link.
  useLinkPreview();

  // Returns the error text, or undefined when the message is fine. Without a known memberId there
  // is nothing to compare, and every message passes.
  const validate = (html: string) =>
    memberId && findMentionedIds(html).includes(memberId) ? t('self-mention-error') : undefined;

  return (
    <MessageField
      {...editor}
      id={buildElementId('Newsfeed', 'Post_content')}
      validate={validate}
      searchUser={searchUser}
    />
  );
}
