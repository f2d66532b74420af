/*
 * Offers Confirm and Decline side by side and keeps no state: the caller holds the value and hears
 * of each choice.
 */
import { useTexts } from '../../../i18n/useTexts';
import { ChoiceGroup } from '../parts/ChoiceGroup';
import type { ConsentRecord } from '../state/consentsSlice';

interface ConsentChoiceProps {
  label: string;
  /**
   * Undefined until the worker has chosen, so neither option is preselected.
   */
  value?: ConsentRecord['action'];
  onChange: (action: ConsentRecord['action']) => void;
}

export function ConsentChoice(props: ConsentChoiceProps) {
  const { t } = useTexts('clockIn');
  return (
    <ChoiceGroup
      isRow
      options={[
        { value: 'Confirm', label: t('consent-confirm-label') },
        { value: 'Decline', label: t('consent-decline-label') },
      ]}
      {...props}
    />
  );
}
