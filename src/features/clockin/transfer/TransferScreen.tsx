import { useState } from 'react';
import { useNavigate } from 'react-router';
import { useTexts } from '../../../i18n/useTexts';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { ChoiceButtons } from '../choice/ChoiceButtons';
import { useOfferedRole } from '../choice/useOfferedRole';
import { useOpenShift } from '../clocks/useOpenShift';
import { ClockInRoute, type ClockInRouteState } from '../confirmation/ClockInRoute';
import { BottomActionBar } from '../parts/BottomActionBar';
import { TransferArrowsIcon } from '../parts/clockIcons';
import { Divider } from '../parts/Divider';
import { LocationGate } from '../parts/LocationGate';
import { IconBadge, ScreenTitle } from '../parts/ScreenTitle';
import { StartShiftButton } from '../punch/StartShiftButton';
import { useTransferAttempt } from './useTransferAttempt';

interface TransferScreenProps {
  setLocationRequired: (isRequired: boolean) => void;
}

/** Moves somebody who is on the clock to another location or role. */
export function TransferScreen({ setLocationRequired }: TransferScreenProps) {
  // The transfer itself makes another shift the current one.
  const [shift] = useState(useOpenShift());
  const from = shift.businessId;
  const target = useRouteState<ClockInRouteState>().businessId || from;
  return (
    <LocationGate businessId={target} alsoNeeded={useLocationTAConfig(from)}>
      <Transfer shift={shift} target={target} setLocationRequired={setLocationRequired} />
    </LocationGate>
  );
}

interface TransferProps extends TransferScreenProps {
  shift: Partial<Shift>;
  target?: string;
}

function Transfer({ shift, target, setLocationRequired }: TransferProps) {
  const { t } = useTexts('clockIn');
  const navigate = useNavigate();
  const workRoleName = useOfferedRole(target, useRouteState<ClockInRouteState>().workRoleName);
  const { clockInViaOption } = useLocationTAConfig(shift.businessId);
  const { enableCaptureWorkRole } = useLocationTAConfig(target);
  const goTo = (route: ClockInRoute, businessId = target) => {
    const state: ClockInRouteState = { origin: ClockInRoute.Transfer, businessId, workRoleName };
    navigate(route, { state });
  };
  const attempt = useTransferAttempt({
    shift,
    locationId: target,
    workRoleName,
    setLocationRequired,
    goTo: (route) => goTo(route),
    onDone: () => navigate(ClockInRoute.TransferSummary),
  });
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
        disabled={attempt.isSent}
        goToSelectLocation={
          clockInViaOption === 'WorkforceSharingGroup'
            ? () => goTo(ClockInRoute.TransferSelectLocation, shift.businessId)
            : undefined
        }
        goToSelectWorkRole={enableCaptureWorkRole ? () => goTo(ClockInRoute.CommonSelectWorkRole) : undefined}
      />
      <BottomActionBar>
        <StartShiftButton attempt={attempt} disabled={!target || (enableCaptureWorkRole && !workRoleName)} />
      </BottomActionBar>
    </>
  );
}
