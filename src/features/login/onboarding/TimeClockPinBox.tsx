/*
 * Fetches the current worker's time clock PIN and shows it in a card, masked until the toggle is
 * pressed. The effect fills the pin state, and an empty pin keeps the whole card away, so loading,
 * failure and a missing profile look the same. The toggle flips isRevealed, from which the icon,
 * the text and the pressed state follow.
 */
import styled from '@emotion/styled';
import { useEffect, useState } from 'react';
import { useAppContext, useCurrentProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { EyeClosedIcon, EyeIcon } from '../../../ui/icons/EyeIcon';
import { getTimeClockPin } from '../../person/api/profileCalls';
import { TapIcon } from './onboardingIcons';

/** The PIN with which the worker clocks in, hidden until they want to see it. Draws nothing when there is none. */
export function TimeClockPinBox() {
  const { t } = useTexts(['onboard', 'global']);
  const { quietApi } = useAppContext();
  // Without a profile workerId is undefined, and the effect below then sends no request.
  const { workerId } = useCurrentProfile() ?? {};
  const [pin, setPin] = useState('');
  const [isRevealed, setIsRevealed] = useState(false);
  useEffect(() => {
    // A failed call is swallowed on purpose: the pin stays empty and the card stays away.
    if (workerId) getTimeClockPin(quietApi, workerId).then(setPin, () => {});
  }, [quietApi, workerId]);
  if (!pin) return null;

  // The icon shows what a press will do, not the present state. While hidden, a PIN of 1234
  // appears as four asterisks.
  const Eye = isRevealed ? EyeClosedIcon : EyeIcon;
  return (
    <Card>
      <Tip>
        <TapIcon size={60} />
        {t('featureInformation.TimeAttendance.pin-tip')}
      </Tip>
      <Pin dir="ltr">{isRevealed ? pin : '*'.repeat(pin.length)}</Pin>
      <Toggle
        id={isRevealed ? 'HidePin' : 'ShowPin'}
        aria-label={`${t('global:show')}: PIN`}
        aria-pressed={isRevealed}
        onClick={() => setIsRevealed(!isRevealed)}
      >
        <Eye size={20} />
      </Toggle>
    </Card>
  );
}

const Card = styled.div(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  gap: 8,
  padding: 16,
  borderRadius: 8,
  background: '#ebf7e9',
  color: theme.colors.title,
}));

const Tip = styled.p({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  flexBasis: '100%',
  margin: 0,
  fontSize: '0.8125rem',
  lineHeight: 1.4,
});

const Pin = styled.output(({ theme }) => ({
  ...theme.flexCenter,
  flex: 1,
  minHeight: 44,
  borderRadius: 4,
  background: '#fff',
  letterSpacing: 3,
  wordBreak: 'break-all',
}));

const Toggle = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  width: 44,
  borderRadius: 4,
  background: '#fff',
}));
