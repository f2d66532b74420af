import styled from '@emotion/styled';
import { WarningIcon } from '../../../ui/icons/WarningIcon';

/** Says that a moderator is looking at a post or comment. */
export function ReviewNotice({ text }: { text: string }) {
  return (
    <Notice>
      <WarningIcon size={20} /> {text}
    </Notice>
  );
}

const Notice = styled.p(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  margin: 0,
  color: theme.colors.tavrinColor,
  fontSize: `${13 / 16}rem`,
}));
