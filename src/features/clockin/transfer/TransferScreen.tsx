/*
 * Lets somebody who is on the clock confirm a move to another location or role. TransferScreen
 * works out where they come from and where they go, and Transfer, inside LocationGate, draws the
 * choices and the button. What has been picked on the selection screens is read from the route
 * state, not kept in these components.
 */
import { useNavigate } from 'react-router';
import { useTexts } from '../../../i18n/useTexts';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { ChoiceButtons } from '../choice/ChoiceButtons';
import { useOfferedRole } from '../choice/useOfferedRole';
import { useOpenShift } from '../clocks/useOpenShift';
import { useRules } from '../clocks/useRules';
import { ClockInRoute, type ClockInRouteState } from '../confirmation/ClockInRoute';
import { BottomActionBar } from '../parts/BottomActionBar';
import { TransferArrowsIcon } from '../parts/clockIcons';
import { Divider } from '../parts/Divider';
import { LocationGate } from '../parts/LocationGate';
import { IconBadge, ScreenTitle } from '../parts/ScreenTitle';
import { StartShiftButton } from '../punch/StartShiftButton';
import { useConfirmed } from '../punch/useConfirmed';
import { useTransfer } from './useTransfer';

/** Moves somebody who is on the clock to another location or role. */
export function TransferScreen() {
  const from = useConfirmed(useOpenShift()).businessId;
  // Until another location is picked the target is the current one, so the role alone can be
  // changed. An empty id falls back, too.
  const target = useRouteState<ClockInRouteState>().businessId || from;
  return (
    <LocationGate businessId={target} alsoNeeded={useRules(from)}>
      <Transfer from={from} target={target} />
    </LocationGate>
  );
}

function Transfer({ from, target }: { from?: string; target?: string }) {
  const { t } = useTexts('clockIn');
  const navigate = useNavigate();
  const workRoleName = useOfferedRole(target, useRouteState<ClockInRouteState>().workRoleName);
  // Two locations have a say: the one that is left decides whether another may be picked, the
  // target whether a role is needed.
  const { clockInViaOption } = useRules(from);
  const { isReady, enableCaptureWorkRole } = useLocationTAConfig(target);
  // Takes the current choice along and names this screen as the origin. The location screen is
  // given the place that is left instead of the target, so an earlier pick does not become its
  // starting point.
  const goTo = (route: ClockInRoute, businessId = target) => {
    const state: ClockInRouteState = { origin: ClockInRoute.Transfer, businessId, workRoleName };
    navigate(route, { state });
  };
  // While the transfer is under way the choices are disabled, so place and role cannot change
  // after it has been sent.
  const { isUnderWay, confirm } = useTransfer(target, workRoleName);
  const icon = (
    <IconBadge>
      <TransferArrowsIcon />
    </IconBadge>
  );
  return (
    <>
      <ScreenTitle icon={icon}>{t('confirmation-title-transfer')}</ScreenTitle>
      <Divider />
      <ChoiceButtons
        businessId={target}
        workRoleName={workRoleName}
        disabled={isUnderWay}
        goToSelectLocation={
          clockInViaOption === 'WorkforceSharingGroup'
            ? () => goTo(ClockInRoute.TransferSelectLocation, from)
            : undefined
        }
        goToSelectWorkRole={enableCaptureWorkRole ? () => goTo(ClockInRoute.CommonSelectWorkRole) : undefined}
      />
      <BottomActionBar>
        <StartShiftButton disabled={!isReady || (enableCaptureWorkRole && !workRoleName)} onClick={confirm} />
      </BottomActionBar>
    </>
  );
}
