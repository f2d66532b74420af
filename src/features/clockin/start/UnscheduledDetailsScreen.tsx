/*
 * Settles where and in which role somebody without a shift clocks in, then passes both to the
 * choice and to the button. The outer component finds the location, since the gate needs it, and
 * the inner one adds the role. A choice lives in the route state: the selecting screens are opened
 * with an origin, and what is picked is read from the route state here.
 */
import { useNavigate } from 'react-router';
import { useAppState } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { ClockInIcon } from '../../timekeeping/shared/ClockInIcon';
import { useOfferedRole } from '../choice/useOfferedRole';
import { useClockInWorker } from '../clocks/useClockStore';
import { ClockInRoute, type ClockInRouteState } from '../confirmation/ClockInRoute';
import { BottomActionBar } from '../parts/BottomActionBar';
import { Divider } from '../parts/Divider';
import { LocationGate } from '../parts/LocationGate';
import { IconBadge, ScreenTitle } from '../parts/ScreenTitle';
import { usePunchContext } from '../punch/PunchProvider';
import { LocationAndRoleChoice } from './LocationAndRoleChoice';
import { UnscheduledClockInButton } from './UnscheduledClockInButton';

const ORIGIN = { origin: ClockInRoute.StartUnscheduledDetails };

/** Clocks in without a shift, at a location and in a role that the worker may have to choose. */
export function UnscheduledDetailsScreen() {
  const { business, locationId } = useAppState();
  const chosen = useRouteState<ClockInRouteState>();
  // A location picked on the way comes first, then the business of the session, then its
  // `locationId`. With `||` an empty id is passed over just like a missing one.
  const businessId = chosen.businessId || business?.businessId || locationId;
  return (
    <LocationGate businessId={businessId} clockType="ShiftBegin">
      <UnscheduledDetails businessId={businessId} />
    </LocationGate>
  );
}

function UnscheduledDetails({ businessId }: { businessId?: string }) {
  const { t } = useTexts('clockIn');
  const navigate = useNavigate();
  const chosen = useRouteState<ClockInRouteState>();
  // The button and the choice both get the role that `useOfferedRole` returns for this location,
  // not the one in the route state as it stands.
  const workRoleName = useOfferedRole(businessId, chosen.workRoleName);
  const { workerId, assignableWorkerRoles } = useClockInWorker();
  // While a punch is under way the choices are disabled, so that location and role don't change
  // beneath it.
  const { isUnderWay } = usePunchContext();
  // Unlike the `goTo` of `useQuestionRoute`, this one doesn't carry the present state along. The
  // screen for roles is therefore given the location explicitly, while the one for locations gets
  // no role that was picked before.
  const goTo = (route: ClockInRoute, state: ClockInRouteState) =>
    navigate(route, { state: { ...ORIGIN, ...state } });
  const icon = (
    <IconBadge>
      <ClockInIcon />
    </IconBadge>
  );
  return (
    <>
      <ScreenTitle icon={icon}>{t('confirmation-title-confirm-clock-in')}</ScreenTitle>
      <Divider />
      <LocationAndRoleChoice
        selectedBusinessId={businessId}
        workRoleName={workRoleName}
        disabled={isUnderWay}
        goToSelectLocation={() => goTo(ClockInRoute.StartUnscheduledDetailsSelectLocation, { workerId })}
        goToSelectWorkRole={() =>
          goTo(ClockInRoute.CommonSelectWorkRole, { businessId, avaliableRoleNames: assignableWorkerRoles })
        }
      />
      <BottomActionBar>
        <UnscheduledClockInButton locationId={businessId} workRoleName={workRoleName} />
      </BottomActionBar>
    </>
  );
}
