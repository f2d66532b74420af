/*
 * Marks a time as belonging to the next day, either as a still picture with a tooltip or as a
 * button. Both take their label from the same text. The button keeps no state of its own: it draws
 * `isNextDay`, and a click only calls `flip`, so the owner has to pass the new value back.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../i18n/useTexts';
import { PlainButton } from '../buttons/PlainButton';
import { NextDayIcon, PlusOneDayIcon } from '../icons/DayIcons';
import { LateTooltip } from '../labels/LateTooltip';
import { touchArea } from '../theme/touchArea';

/** "+1" beside a time of the next day. */
export function NextDayMark() {
  const { t } = useTexts('ta');
  return (
    <LateTooltip
      content={t('next-day')}
      target={
        <Mark role="img" aria-label={t('next-day')}>
          <PlusOneDayIcon />
        </Mark>
      }
    />
  );
}

interface NextDayToggleProps {
  isNextDay: boolean;
  flip: () => void;
  disabled?: boolean;
}

/** The same mark as a switch between the day and the next one. */
export function NextDayToggle({ isNextDay, flip, disabled }: NextDayToggleProps) {
  const { t } = useTexts('ta');
  return (
    <Toggle
      title={t('next-day')}
      aria-label={t('next-day')}
      aria-pressed={isNextDay}
      disabled={disabled}
      onClick={flip}
    >
      {isNextDay ? <PlusOneDayIcon size={18} /> : <NextDayIcon size={18} />}
    </Toggle>
  );
}

const Mark = styled.span({ display: 'inline-flex' });

/**
 * At 32 px, the inset of `touchArea` is min(0px, 16px - 22px) = -6px, which widens the area to 32
 * + 2 × 6 = 44 px.
 */
const Toggle = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  ...theme.flexCenter,
  flexShrink: 0,
  width: 32,
  height: 32,
  marginInlineEnd: -6,
}));
