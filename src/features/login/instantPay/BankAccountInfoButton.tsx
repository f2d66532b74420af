/*
 * Draws a small icon button that sits in a line of text and hands its tap to the caller, who opens
 * the dialog that aria-haspopup announces. The icon carries no text, so the aria-label gives the
 * button its name.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { InfoIcon } from '../../../ui/icons/InfoIcon';
import { touchArea } from '../../../ui/theme/touchArea';

/** Stands beside the masked bank account, and asks for more about it. */
export function BankAccountInfoButton({ onClick }: { onClick: () => void }) {
  const { t } = useTexts('onboard');
  return (
    <Mark aria-label={t('instant-pay.bank-account')} aria-haspopup="dialog" onClick={onClick}>
      <InfoIcon size={16} />
    </Mark>
  );
}

const Mark = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  display: 'inline-flex',
  verticalAlign: 'middle',
  marginInlineStart: 6,
  color: theme.colors.primary,
}));
