import { useState } from 'react';
import { useNavigate } from 'react-router';
import { isIOS } from '../../../core/platform/platform';
import type { ClockType, Shift } from '../../timekeeping/shared/clockRecords';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { useOpenShift } from '../clocks/useOpenShift';
import { ClockInRoute, type ClockInRouteState } from '../confirmation/ClockInRoute';
import { COLLAPSED_WIDGET_HEIGHT, EXPANDED_WIDGET_HEIGHT } from '../confirmation/widgetHeights';
import { BottomActionBar } from '../parts/BottomActionBar';
import { Divider } from '../parts/Divider';
import { LocationGate } from '../parts/LocationGate';
import type { ConfirmationFlow } from '../punch/useConfirmation';
import { CurrentTimeDisplay } from '../time/CurrentTimeDisplay';
import { ChangeStatusActions } from './ChangeStatusActions';
import { ConfirmationTitle } from './ConfirmationTitle';
import type { Tips } from './readTips';
import { TipsInput } from './TipsInput';
import { useChangeStatus } from './useChangeStatus';

interface ChangeStatusScreenProps extends Omit<ConfirmationFlow, 'goTo'> {
  clockType: ClockType;
  changeScreen: (height: number) => void;
}

/** Confirms the begin or end of a break, or the end of the shift. */
export function ChangeStatusScreen(props: ChangeStatusScreenProps) {
  // Clocking out makes another shift the current one: the worker goes on seeing what they have confirmed.
  const [shift] = useState(useOpenShift());
  return (
    <LocationGate businessId={shift.businessId} clockType={props.clockType}>
      <ChangeStatus shift={shift} {...props} />
    </LocationGate>
  );
}

function ChangeStatus({
  clockType,
  shift,
  changeScreen,
  onDone,
  setLocationRequired,
}: ChangeStatusScreenProps & { shift: Partial<Shift> }) {
  const navigate = useNavigate();
  const [tips, setTips] = useState<Tips>();
  const [hasKeyboard, setHasKeyboard] = useState(false);
  const followKeyboard = (isOpen: boolean) => {
    setHasKeyboard(isOpen);
    changeScreen(isOpen ? EXPANDED_WIDGET_HEIGHT : COLLAPSED_WIDGET_HEIGHT);
  };
  const { businessId } = shift;
  const { timeZone } = useBusinessById(businessId);
  const goTo = (route: ClockInRoute) => {
    const state: ClockInRouteState = { origin: ClockInRoute.ChangeStatus };
    if (route === ClockInRoute.WarningTooFar) {
      Object.assign(state, { businessId, workRoleName: shift.role });
    }
    navigate(route, { state });
  };
  const attempt = useChangeStatus({
    clockType,
    shift,
    askForTips: () => setTips({ displayAmount: '' }),
    setLocationRequired,
    goTo,
    onDone: clockType === 'ShiftEnd' ? () => navigate(ClockInRoute.Summary) : onDone,
  });
  return (
    <>
      <ConfirmationTitle clockType={clockType} hasTips={Boolean(tips)} />
      <Divider />
      {tips ? (
        <TipsInput
          tips={tips}
          onChange={setTips}
          onFocusChange={followKeyboard}
          businessId={businessId}
          readOnly={attempt.isSent}
        />
      ) : (
        <div style={{ padding: 16 }}>
          <CurrentTimeDisplay timeZone={timeZone} />
        </div>
      )}
      <BottomActionBar raisedBy={hasKeyboard && isIOS() ? COLLAPSED_WIDGET_HEIGHT : 0}>
        <ChangeStatusActions attempt={attempt} clockType={clockType} businessId={businessId} tips={tips} />
      </BottomActionBar>
    </>
  );
}
