/*
 * Confirms a punch that changes the status of the open shift, behind a gate for its location. The
 * outer component finds the shift; the inner one holds the typed tips and runs the punch. Once the
 * punch offers `sendWithTips`, the tips field takes the place of the clock, and its focus sets the
 * height of the widget.
 */
import { useState } from 'react';
import { isIOS } from '../../../core/platform/platform';
import type { ClockType, Shift } from '../../timekeeping/shared/clockRecords';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { useOpenShift } from '../clocks/useOpenShift';
import {
  COLLAPSED_WIDGET_HEIGHT,
  EXPANDED_WIDGET_HEIGHT,
  FAILURE_HEIGHT,
} from '../confirmation/widgetHeights';
import { BottomActionBar } from '../parts/BottomActionBar';
import { Divider } from '../parts/Divider';
import { LocationGate } from '../parts/LocationGate';
import { useConfirmed } from '../punch/useConfirmed';
import { CurrentTimeDisplay } from '../time/CurrentTimeDisplay';
import { ChangeStatusActions } from './ChangeStatusActions';
import { ConfirmationTitle } from './ConfirmationTitle';
import type { Tips } from './readTips';
import { TipsInput } from './TipsInput';
import { useChangeStatus } from './useChangeStatus';

interface ChangeStatusScreenProps {
  clockType: ClockType;
  changeScreen: (height: number) => void;
}

/** Confirms the begin or end of a break, or the end of the shift. */
export function ChangeStatusScreen(props: ChangeStatusScreenProps) {
  const shift = useConfirmed(useOpenShift());
  return (
    <LocationGate businessId={shift.businessId} clockType={props.clockType}>
      <ChangeStatus shift={shift} {...props} />
    </LocationGate>
  );
}

/**
 * Separate from the screen so that its hooks, the punch among them, run only when the gate renders
 * its children.
 */
function ChangeStatus({
  clockType,
  shift,
  changeScreen,
}: ChangeStatusScreenProps & { shift: Partial<Shift> }) {
  // Held here and not in the field, because the submit button needs the amount too. It starts
  // without one, which keeps that button disabled.
  const [tips, setTips] = useState<Tips>({ displayAmount: '' });
  // The keyboard matters beyond the height: on iOS the action bar is raised by the collapsed
  // height while the field has focus. Elsewhere it stays at 0.
  const [hasKeyboard, setHasKeyboard] = useState(false);
  const { businessId } = shift;
  const { timeZone } = useBusinessById(businessId);
  const punch = useChangeStatus(clockType, shift);
  const hasTips = Boolean(punch.sendWithTips);
  const followKeyboard = (isOpen: boolean) => {
    setHasKeyboard(isOpen);
    // Losing the focus must not cut off a failure that is on show, so its height is added to the
    // collapsed one.
    const restingHeight = COLLAPSED_WIDGET_HEIGHT + (punch.failure ? FAILURE_HEIGHT : 0);
    changeScreen(isOpen ? EXPANDED_WIDGET_HEIGHT : restingHeight);
  };
  return (
    <>
      <ConfirmationTitle clockType={clockType} hasTips={hasTips} />
      <Divider />
      {hasTips ? (
        <TipsInput
          tips={tips}
          onChange={setTips}
          onFocusChange={followKeyboard}
          businessId={businessId}
          readOnly={punch.isUnderWay}
        />
      ) : (
        <div style={{ padding: 16 }}>
          <CurrentTimeDisplay timeZone={timeZone} />
        </div>
      )}
      <BottomActionBar raisedBy={hasKeyboard && isIOS() ? COLLAPSED_WIDGET_HEIGHT : 0}>
        <ChangeStatusActions punch={punch} clockType={clockType} businessId={businessId} tips={tips} />
      </BottomActionBar>
    </>
  );
}
