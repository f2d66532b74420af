import { useTexts } from '../../i18n/useTexts';
import { SafeHtml } from '../html/SafeHtml';
import { EmptyState, type EmptyStateProps } from './EmptyState';

interface EmptyStateNoticeProps extends EmptyStateProps {
  /** HTML, shown when there are no children. Without it the notice says that there are no posts. */
  message?: string;
}

/** An empty state for texts with markup. */
export function EmptyStateNotice({ children, message, ...props }: EmptyStateNoticeProps) {
  const { t } = useTexts('feed');
  return (
    <EmptyState {...props}>
      {children ?? <SafeHtml as="p" profile="document" html={message || t('there-are-no-post')} />}
    </EmptyState>
  );
}
