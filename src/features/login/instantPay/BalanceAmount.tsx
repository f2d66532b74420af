/*
 * Shows an amount as one button that toggles between the figure and four asterisks. The choice
 * lives in local state, so a newly mounted instance starts with the amount visible. The currency
 * symbol comes from the business in the app state, not from the caller.
 */
import styled from '@emotion/styled';
import { useState } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import { formatLimitPrecision } from '../../../i18n/numberFormats';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { EyeClosedIcon, EyeIcon } from '../../../ui/icons/EyeIcon';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { touchArea } from '../../../ui/theme/touchArea';

/** The money that can be drawn. A tap hides it from those who look over the shoulder. */
export function BalanceAmount({ amount, eyeId }: { amount: number; eyeId: string }) {
  const { t } = useTexts('ta');
  // Without a business or currency, the number is shown with no symbol in front.
  const { currency } = useAppState().business ?? {};
  const [isHidden, setIsHidden] = useState(false);
  // The icon pictures the present state, not what a tap would do.
  const Eye = isHidden ? EyeClosedIcon : EyeIcon;
  return (
    <Row aria-pressed={isHidden} onClick={() => setIsHidden(!isHidden)}>
      <HiddenText>{t('tp.current-balance')}</HiddenText>
      <span dir="ltr">
        {isHidden ? '****' : `${currency?.currencySymbol ?? ''}${formatLimitPrecision(amount)}`}
      </span>
      <Eye id={eyeId} size={20} />
    </Row>
  );
}

const Row = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  color: theme.colors.tavrinColor,
  fontSize: '1.25rem',
}));
