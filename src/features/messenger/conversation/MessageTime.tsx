/*
 * Shows how long ago a message was written, with a mark when it was changed, and makes that the
 * target of a tooltip with the date and the time to the second.
 */
import styled from '@emotion/styled';
import { moment } from '../../../core/dates/moment';
import { useTexts } from '../../../i18n/useTexts';
import { Tooltip } from '../../../ui/labels/Tooltip';
import { RelativeTime } from '../../content/shared/RelativeTime';

interface MessageTimeProps {
  createdAt: number;
  isEdited: boolean;
}

/** "5 minutes ago (edited)"; the exact time at a tap. */
export function MessageTime({ createdAt, isEdited }: MessageTimeProps) {
  const { t } = useTexts('messenger');
  return (
    <Tooltip
      content={moment(createdAt).format('l LTS')}
      target={
        <Line>
          <RelativeTime date={createdAt} justNow={t('message-just-now')} />
          {isEdited && ` (${t('message-edited')})`}
        </Line>
      }
    />
  );
}

/**
 * `::first-letter` has no effect on a plain inline element, hence `inline-block`.
 */
const Line = styled.span(({ theme }) => ({
  display: 'inline-block',
  marginTop: 4,
  color: theme.colors.lastMessage,
  fontSize: theme.fontSize.postSecondary,
  '&::first-letter': { textTransform: 'uppercase' },
}));
