/*
 * A controlled text field for hours that sends each typed text through `readTypedHours` before the
 * caller gets it.
 */
import { useTexts } from '../../../i18n/useTexts';
import { StyledTextField } from '../../../ui/forms/StyledTextField';
import { readTypedHours } from './readTypedHours';

interface CashOutAmountFieldProps {
  label?: string;
  disabled?: boolean;
  value: string;
  onChange: (hours: string) => void;
}

export function CashOutAmountField({ label, disabled, value, onChange }: CashOutAmountFieldProps) {
  const { t } = useTexts('timeOff');
  // `??` and not `||`: an emptied field gives an empty text, which must get through, while refused
  // text such as "1.255" gives undefined and brings back the old value.
  return (
    <StyledTextField
      fullWidth
      label={label}
      placeholder={t('request-time-off-form-add-hours-placeholder')}
      disabled={disabled}
      value={value}
      onChange={(event) => onChange(readTypedHours(event.target.value) ?? value)}
      slotProps={{ htmlInput: { inputMode: 'decimal', autoComplete: 'off' } }}
    />
  );
}
