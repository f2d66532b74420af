import { useEffect, useEffectEvent } from 'react';
import { whenSeen } from '../../../core/platform/whenSeen';
import { useTexts } from '../../../i18n/useTexts';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { useEnterpriseWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { useGeofenceValidation } from '../checks/useGeofenceValidation';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { BottomActionBar } from '../parts/BottomActionBar';
import { ClockInLoadingScreen } from '../parts/ClockInLoadingScreen';
import { Divider } from '../parts/Divider';
import { ScreenTitle } from '../parts/ScreenTitle';
import { ShiftFacts } from '../parts/ShiftFacts';
import { WarningSign } from '../parts/WarningSign';
import { toPosition, useCurrentPosition } from '../punch/useCurrentPosition';
import { useQuestionRoute } from '../questions/useQuestionRoute';
import { ClockInMap } from './ClockInMap';

/** Shows the worker how far away they are, and leads back as soon as they are near enough. */
export function TooFarWarningScreen() {
  const { t } = useTexts('clockIn');
  const { state } = useQuestionRoute();
  const roles = useEnterpriseWorkerRoles();
  const business = useBusinessById(state.businessId);
  useReturnWhenNear();
  if (roles.isLoading || business.isLoading) return <ClockInLoadingScreen />;
  const { businessId, displayName, lat, lng } = business;
  return (
    <>
      <ScreenTitle icon={<WarningSign />}>{t('confirmation-title-warning-far-clock-in')}</ScreenTitle>
      <Divider />
      <ShiftFacts
        shift={{
          startDate: state.shift?.startDate,
          endDate: state.shift?.endDate,
          businessId,
          businessDisplayName: displayName,
          role: state.workRoleName,
        }}
      />
      <ClockInMap businessLat={lat ?? 0} businessLng={lng ?? 0} businessDisplayName={displayName} />
      <BottomActionBar>{t('confirmation-message-move-closer')}</BottomActionBar>
    </>
  );
}

/** How long to wait before the server is asked again, when a weak signal has kept its answer away. */
const ASK_AGAIN_MS = 5000;

/** Asks about each new position. Of several answers the first good one counts. */
function useReturnWhenNear() {
  const { state, goTo } = useQuestionRoute();
  const position = useCurrentPosition();
  const { lat, lng } = position;
  const geofence = useGeofenceValidation(state.businessId);
  const check = useEffectEvent(() => geofence.submit(toPosition(position)));
  // The worker confirms again on the screen that they came from.
  const leave = useEffectEvent(() => goTo(state.origin ?? ClockInRoute.Default));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new position is the reason to ask.
  useEffect(() => {
    let isShown = true;
    let timer: ReturnType<typeof setTimeout>;
    async function ask() {
      await whenSeen();
      if (!isShown) return;
      const { valid, hasFailed } = await check();
      if (!isShown) return;
      if (valid) leave();
      else if (hasFailed) timer = setTimeout(ask, ASK_AGAIN_MS);
    }
    ask();
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, [lat, lng]);
}
