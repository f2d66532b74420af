/*
 * Shows a translated notice that there is no data.
 */
import { useTexts } from '../../../i18n/useTexts';
import { EmptyState } from '../../../ui/feedback/EmptyState';

export function NothingYet() {
  const { t } = useTexts('em');
  return (
    <EmptyState useWhite>
      <p>{t('there-is-no-data')}</p>
    </EmptyState>
  );
}
