/*
 * Shows the field for tips, whose value the parent holds. Typed text goes through `readTips` along
 * with the text shown before, and the amount and its text go up together. When the typing is
 * refused, the present tips go up again and the field stays as it was: where the point is the
 * decimal sign, 12.505 stops at 12.50.
 */
import styled from '@emotion/styled';
import { useEffect, useRef } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { PromptCell } from '../../../ui/forms/PromptCell';
import { useKeepInView } from '../../../ui/forms/useKeepInView';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { readTips, type Tips } from './readTips';

interface TipsInputProps {
  tips: Tips;
  onChange: (tips: Tips) => void;
  /** The keyboard comes and goes with the focus. */
  onFocusChange: (hasFocus: boolean) => void;
  businessId?: string;
  /**
   * The field can still be focused then, which a disabled one could not.
   */
  readOnly?: boolean;
}

export function TipsInput({ tips, onChange, onFocusChange, businessId, readOnly }: TipsInputProps) {
  const { t } = useTexts('clockIn');
  const { currency } = useBusinessById(businessId);
  const prompt = t('placeholder-enter-tips');
  // A ref, so that `useKeepInView` can be given one lasting object and a change causes no extra
  // render.
  const isFilled = useRef(false);
  useKeepInView(isFilled);
  useEffect(() => {
    // Goes by the text and not by the amount, so that a typed 0 counts as filled too.
    isFilled.current = Boolean(tips.displayAmount);
  }, [tips]);
  return (
    <Field htmlFor="tips-input">
      {currency?.currencySymbol || t('tips-currency-symbol')}
      <PromptCell prompt={prompt} padding="10px 0">
        <input
          id="tips-input"
          inputMode="decimal"
          autoComplete="off"
          aria-label={prompt}
          placeholder={prompt}
          value={tips.displayAmount}
          readOnly={readOnly}
          onChange={({ target }) => onChange(readTips(target.value, tips.displayAmount) ?? tips)}
          onFocus={() => onFocusChange(true)}
          onBlur={() => onFocusChange(false)}
        />
      </PromptCell>
    </Field>
  );
}

/**
 * As a label, it passes a tap on the currency symbol to the input. Its border shows the focus,
 * because the input's own outline is removed.
 */
const Field = styled.label(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  margin: 16,
  padding: '0 12px',
  border: `1px solid ${theme.colors.buttonSupport}`,
  borderRadius: theme.dimensions.borderRadCard,
  fontSize: '1.25rem',
  '&:focus-within': { borderColor: theme.colors.tavrinCtaColor },
  '& input': {
    alignSelf: 'center',
    width: '100%',
    minWidth: 0,
    height: 48,
    padding: 0,
    border: 0,
    background: 'none',
    color: theme.colors.darkTitle,
    font: 'inherit',
    '&, &:focus-visible': { outline: 'none' },
  },
}));
