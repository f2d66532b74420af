import { useTexts } from '../../../../i18n/useTexts';
import { EmptyStateNotice } from '../../../../ui/feedback/EmptyStateNotice';

/** Stands where an announcement was that its sender has deleted, or that isn’t for this person. */
export function UnavailableAnnouncement() {
  const { t } = useTexts('global');
  return <EmptyStateNotice message={t('not-available')} />;
}
