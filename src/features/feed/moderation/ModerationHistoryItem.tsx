import styled from '@emotion/styled';
import { formatDate, formatTime, parseUtcText } from '../../../core/dates/formatDates';
import { useTexts } from '../../../i18n/useTexts';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import type { ModerationLogRecord } from '../api/reportRecords';

/** One decision: what, who and when. */
export function ModerationHistoryItem({ record }: { record: ModerationLogRecord }) {
  const { t } = useTexts(['feed', 'global']);
  const { action, type, editor, createdDate } = record;
  // Any action other than "hide" reads as unhiding.
  const isHidden = action === 'hide';
  // Both wordings are prepared here, and the record's type picks one below. Anything that is not a
  // "PostComment" gets the wording for posts.
  const postText = isHidden ? t('moderation-history.hide-post') : t('moderation-history.unhide-post');
  const commentText = isHidden
    ? t('moderation-history.hide-postcomment')
    : t('moderation-history.unhide-postcomment');
  // Without an editor it was the system.
  const name = editor?.displayName ?? 'Tavrin';
  // Parsed in any case, but shown only if the record has a `createdDate`.
  const time = parseUtcText(createdDate);
  return (
    <Entry>
      <strong>{type === 'PostComment' ? commentText : postText}</strong>
      <Editor>
        <InitialsAvatar src={editor ?? { displayName: name }} size="xxxs" />
        {name} {createdDate && t('global:at', { date: `${formatTime(time)} ${formatDate(time)}` })}
      </Editor>
    </Entry>
  );
}

/** A dot for each entry, and a line down to the next one. */
const Entry = styled.li(({ theme }) => ({
  position: 'relative',
  paddingInlineStart: 24,
  paddingBottom: 16,
  fontSize: '0.8125rem',
  '&::before': {
    content: '""',
    position: 'absolute',
    insetInlineStart: 3,
    top: 5,
    width: 8,
    height: 8,
    borderRadius: '50%',
    background: theme.colors.tavrinCtaColor,
  },
  '&:not(:last-child)::after': {
    content: '""',
    position: 'absolute',
    insetInlineStart: 6.5,
    top: 17,
    bottom: -1,
    width: 1,
    background: theme.colors.divider,
  },
}));

const Editor = styled.div(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 6,
  marginTop: 4,
  color: theme.colors.historyRecordDescription,
}));
