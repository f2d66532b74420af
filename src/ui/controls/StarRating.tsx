/*
 * Shows a rating of one to five stars, either as a single picture with a text or as a group of
 * radio buttons. Whether `onChange` is given decides between the two. The caller holds the value;
 * a press only reports the new number.
 */
import styled from '@emotion/styled';
import { useId } from 'react';
import { StarRatingIcon } from '../icons/StarRatingIcon';
import { HiddenText } from '../labels/HiddenText';

interface StarRatingProps {
  /** Says what is rated, to screen readers. */
  label: string;
  /** 0 while nothing is chosen. */
  value?: number;
  /** Without it, the stars can't be pressed. */
  onChange?: (value: number) => void;
  disabled?: boolean;
}

const STARS = [1, 2, 3, 4, 5];

/**
 * With a value of 3, stars 1 to 3 are lit but only radio 3 is checked. With 0, nothing is lit or
 * checked.
 */
export function StarRating({ label, value = 0, onChange, disabled }: StarRatingProps) {
  // Called before the early return, as hooks must run in the same order on each render. The shared
  // name makes the radios one group, apart from other ratings on the page.
  const name = useId();
  if (!onChange) {
    return (
      <Stars role="img" aria-label={`${label}: ${value}/5`}>
        {STARS.map((star) => (
          <Star key={star} data-on={star <= value} />
        ))}
      </Stars>
    );
  }
  return (
    <Stars role="radiogroup" aria-label={label}>
      {STARS.map((star) => (
        <Choice key={star}>
          <HiddenRadio
            type="radio"
            name={name}
            checked={star === value}
            disabled={disabled}
            aria-label={`${star}/5`}
            onChange={() => onChange(star)}
          />
          <Star data-on={star <= value} />
        </Choice>
      ))}
    </Stars>
  );
}

const Stars = styled.div({ display: 'flex' });

const Star = styled(StarRatingIcon)(({ theme }) => ({
  width: 23,
  height: 21,
  color: 'rgba(0, 0, 0, 0.3)',
  '&[data-on=true]': { color: theme.colors.tavrinCtaColor },
}));

/**
 * Being a label, it passes a tap on the star to its radio. The radio's focus and disabled state
 * are shown here, through `:has`.
 */
const Choice = styled.label(({ theme }) => ({
  ...theme.flexCenter,
  position: 'relative',
  width: 44,
  height: 44,
  cursor: 'pointer',
  '&:has(:focus-visible)': { outline: `2px solid ${theme.colors.primary}`, outlineOffset: -4 },
  '&:has(:disabled)': { opacity: 0.5, cursor: 'not-allowed' },
}));

const HiddenRadio = HiddenText.withComponent('input');
