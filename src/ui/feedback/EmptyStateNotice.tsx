import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { SafeHtml } from '../html/SafeHtml';
import { EmptyStateIllustration } from '../illustrations/EmptyStateIllustration';

interface EmptyStateNoticeProps {
  children?: ReactNode;
  /** HTML, shown when there are no children. Without it the notice says that there are no posts. */
  message?: string;
  /** For a coloured page. */
  useWhite?: boolean;
  /** A tap anywhere on the notice. */
  onClick?: () => void;
}

export function EmptyStateNotice({ children, message, useWhite, onClick }: EmptyStateNoticeProps) {
  const { t } = useTexts('feed');
  return (
    <Notice onClick={onClick}>
      <EmptyStateIllustration useWhite={useWhite} />
      {children ?? <SafeHtml as="p" profile="document" html={message || t('there-are-no-post')} />}
    </Notice>
  );
}

const Notice = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  flexDirection: 'column',
  padding: 16,
  textAlign: 'center',
}));
