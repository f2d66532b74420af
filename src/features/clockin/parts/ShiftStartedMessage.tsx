/*
 * The success message with the words for a shift that has started.
 */
import { useTexts } from '../../../i18n/useTexts';
import { SuccessMessage } from './SuccessMessage';

export function ShiftStartedMessage() {
  const { t } = useTexts('clockIn');
  return <SuccessMessage>{t('confirmation-message-shift-started')}</SuccessMessage>;
}
