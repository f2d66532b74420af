import { useTexts } from '../../../../i18n/useTexts';
import { EmptyStateNotice } from '../../../../ui/feedback/EmptyStateNotice';

/** Stands where an announcement was that its sender has deleted. */
export function DeletedAnnouncement() {
  const { t } = useTexts('global');
  return <EmptyStateNotice message={t('not-available')} />;
}
