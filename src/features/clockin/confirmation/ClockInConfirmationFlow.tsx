/*
 * Draws one screen of a punch at a time, looked up by the path that the router holds. The router
 * starts at the loading route, and useFirstRoute names another one once the shift and the
 * location's rules are ready. A layout effect then moves the path there, and after that the drawn
 * screen follows the path wherever it goes. The questionnaire screens are the exception in how
 * they arrive: their code is imported on demand through one shared loader. Screens that can end
 * the action receive onDone, whose owner lets it through only once.
 */
import { type ReactNode, useLayoutEffect } from 'react';
import { useLocation, useNavigate } from 'react-router';
import type { EventDetails } from '../../../core/bridge/integrationEvents';
import { useNextPart } from '../../../loading/useNextPart';
import { OnDemand } from '../../../ui/OnDemand';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { ChangeStatusScreen } from '../changeStatus/ChangeStatusScreen';
import { SelectLocationScreen } from '../choice/SelectLocationScreen';
import { SelectWorkRoleScreen } from '../choice/SelectWorkRoleScreen';
import { CancelledScreen } from '../consent/CancelledScreen';
import { ClopeningConsentScreen } from '../consent/ClopeningConsentScreen';
import { MealWaiverScreen } from '../consent/MealWaiverScreen';
import { ScheduleChangeConsentScreen } from '../consent/ScheduleChangeConsentScreen';
import { ClockInLoadingScreen } from '../parts/ClockInLoadingScreen';
import { QuestionnaireWarningScreen } from '../questionnaire/QuestionnaireWarningScreen';
import { ScheduledStartScreen } from '../start/ScheduledStartScreen';
import { UnscheduledDetailsScreen } from '../start/UnscheduledDetailsScreen';
import { UnscheduledWarningScreen } from '../start/UnscheduledWarningScreen';
import { RateBadShiftScreen } from '../summary/RateBadShiftScreen';
import { ShiftSummaryScreen } from '../summary/ShiftSummaryScreen';
import { TooFarWarningScreen } from '../tooFar/TooFarWarningScreen';
import { TransferScreen } from '../transfer/TransferScreen';
import { TransferSelectLocationScreen } from '../transfer/TransferSelectLocationScreen';
import { TransferSummaryScreen } from '../transfer/TransferSummaryScreen';
import { ClockInRoute } from './ClockInRoute';
import { LoadingRoute } from './LoadingRoute';
import { UnknownAction } from './UnknownAction';
import { useFirstRoute } from './useFirstRoute';
import { useHeightReport } from './useHeightReport';

/**
 * The widget keeps setLocationRequired for the PunchProvider, which is why the flow's own props
 * omit it.
 */
export interface ClockInConfirmationProps {
  /**
   * Undefined when the host's value is no known clock type. Without a destination the action then
   * begins at the Default route, which draws UnknownAction.
   */
  clockType?: ClockType;
  /**
   * Wins over clockType once everything is loaded: with a destination of '/transfer', the clock
   * type no longer influences the first route.
   */
  destination?: ClockInRoute;
  onDone: (details?: EventDetails['clockInConfirmation:goToStatus']['details']) => void;
  /**
   * Takes pixels. It is called from the height report of the whole page and is also handed to
   * ChangeStatusScreen.
   */
  onScreenChange: (height: number) => void;
  setLocationRequired: (isRequired: boolean) => void;
}

/** The screens of one action, from the first question to its end. */
export function ClockInConfirmationFlow(props: Omit<ClockInConfirmationProps, 'setLocationRequired'>) {
  const { clockType, destination, onDone, onScreenChange } = props;
  const navigate = useNavigate();
  const { pathname } = useLocation();
  // Begins as Loading unless all is ready at the first render, and never returns to Loading
  // afterwards. While a punch is under way it keeps its value, so the effect below can't pull the
  // worker off a screen because of their own punch.
  const firstRoute = useFirstRoute(clockType, destination);
  useHeightReport(onScreenChange);
  // The loader is a module-level function, so it is the same reference at every render, here and
  // in both OnDemand entries.
  useNextPart(loadQuestionnaire);

  // Before the next frame: where all answers are there, the question stands at once, without a spinner before it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another first route may lead away from a screen.
  useLayoutEffect(() => {
    // Nothing to do for Loading, where the router already stands. For 'ShiftEnd', for example, the
    // first route goes from '/loading' to '/change-status', and this navigates once, since later
    // renders with the same route don't run the effect.
    if (firstRoute !== ClockInRoute.Loading) navigate(firstRoute);
  }, [firstRoute]);

  // Looked up by path: a router compares each one at each drawing, and a slow phone takes its time over that.
  const screens: Record<ClockInRoute, ReactNode> = {
    [ClockInRoute.Default]: <UnknownAction />,
    [ClockInRoute.Loading]: <LoadingRoute />,
    [ClockInRoute.StartScheduled]: <ScheduledStartScreen />,
    [ClockInRoute.StartUnscheduledWarning]: <UnscheduledWarningScreen />,
    [ClockInRoute.StartUnscheduledDetails]: <UnscheduledDetailsScreen />,
    [ClockInRoute.StartUnscheduledDetailsSelectLocation]: <SelectLocationScreen />,
    [ClockInRoute.CommonSelectWorkRole]: <SelectWorkRoleScreen />,
    [ClockInRoute.ChangeStatus]: clockType && (
      <ChangeStatusScreen clockType={clockType} changeScreen={onScreenChange} />
    ),
    [ClockInRoute.ScheduleChangeConsent]: <ScheduleChangeConsentScreen clockType={clockType} />,
    [ClockInRoute.ClopeningConsent]: <ClopeningConsentScreen />,
    [ClockInRoute.Cancelled]: <CancelledScreen onDone={onDone} />,
    [ClockInRoute.MealWaiver]: <MealWaiverScreen />,
    [ClockInRoute.Questionnaire]: (
      <OnDemand load={loadQuestionnaire} fallback={wait}>
        {({ QuestionnaireScreen }) => <QuestionnaireScreen clockType={clockType} />}
      </OnDemand>
    ),
    [ClockInRoute.QuestionnaireReview]: (
      <OnDemand load={loadQuestionnaire} fallback={wait}>
        {({ QuestionnaireReviewScreen }) => <QuestionnaireReviewScreen clockType={clockType} />}
      </OnDemand>
    ),
    [ClockInRoute.QuestionnaireWarning]: <QuestionnaireWarningScreen onDone={() => onDone()} />,
    [ClockInRoute.Summary]: <ShiftSummaryScreen onDone={onDone} />,
    [ClockInRoute.SummaryRateBad]: <RateBadShiftScreen onDone={onDone} />,
    [ClockInRoute.Transfer]: <TransferScreen />,
    [ClockInRoute.TransferSelectLocation]: <TransferSelectLocationScreen />,
    [ClockInRoute.TransferSummary]: <TransferSummaryScreen onDone={onDone} />,
    [ClockInRoute.WarningTooFar]: <TooFarWarningScreen />,
  };
  // The cast is unchecked: a path outside the enum finds undefined, and React draws nothing. All
  // the elements above are created at each render, but only the one returned here is mounted and
  // runs its hooks.
  return screens[pathname as ClockInRoute];
}

/**
 * The questions load when they are needed. Their notes and footnotes take the toolkit, without which the drawer opens
 * sooner. The review comes with them: somebody who has answered can go on without a signal.
 */
async function loadQuestionnaire() {
  // Both imports start together, and one failure rejects the whole. After a success, calling this
  // again costs no second download, because the module system keeps what it has loaded.
  const [questions, review] = await Promise.all([
    import('../questionnaire/QuestionnaireScreen'),
    import('../questionnaire/QuestionnaireReviewScreen'),
  ]);
  // One flat object, so that each OnDemand child can pick its screen by export name. Should both
  // modules export the same name, the review's would win.
  return { ...questions, ...review };
}

/**
 * The default stands in only for undefined: without a failure the loading screen shows, and a
 * given failure node is drawn as it is.
 */
const wait = (failure: ReactNode = <ClockInLoadingScreen />) => failure;
