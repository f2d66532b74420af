import { useEffect } from 'react';
import { Route, Routes, useNavigate } from 'react-router';
import type { EventDetails } from '../../../core/bridge/integrationEvents';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { ChangeStatusScreen } from '../changeStatus/ChangeStatusScreen';
import { SelectLocationScreen } from '../choice/SelectLocationScreen';
import { SelectWorkRoleScreen } from '../choice/SelectWorkRoleScreen';
import { CancelledScreen } from '../consent/CancelledScreen';
import { ClopeningConsentScreen } from '../consent/ClopeningConsentScreen';
import { MealWaiverScreen } from '../consent/MealWaiverScreen';
import { ScheduleChangeConsentScreen } from '../consent/ScheduleChangeConsentScreen';
import { QuestionnaireReviewScreen } from '../questionnaire/QuestionnaireReviewScreen';
import { QuestionnaireScreen } from '../questionnaire/QuestionnaireScreen';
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
import { useFirstRoute } from './useFirstRoute';
import { useHeightReport } from './useHeightReport';

export interface ClockInConfirmationProps {
  clockType?: ClockType;
  destination?: ClockInRoute;
  onDone: (details?: EventDetails['clockInConfirmation:goToStatus']['details']) => void;
  onScreenChange: (height: number) => void;
  setLocationRequired: (isRequired: boolean) => void;
}

/** The screens of one action, from the first question to its end. */
export function ClockInConfirmationFlow(props: ClockInConfirmationProps) {
  const { clockType, destination, onDone, onScreenChange, setLocationRequired } = props;
  const navigate = useNavigate();
  const firstRoute = useFirstRoute(clockType, destination);
  useHeightReport(onScreenChange);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another first route may lead away from a screen.
  useEffect(() => void navigate(firstRoute), [firstRoute]);

  const confirmation = { setLocationRequired, onDone: () => onDone() };
  return (
    <Routes>
      <Route path={ClockInRoute.Loading} element={<LoadingRoute />} />
      <Route path={ClockInRoute.StartScheduled} element={<ScheduledStartScreen {...confirmation} />} />
      <Route path={ClockInRoute.StartUnscheduledWarning} element={<UnscheduledWarningScreen />} />
      <Route
        path={ClockInRoute.StartUnscheduledDetails}
        element={<UnscheduledDetailsScreen {...confirmation} />}
      />
      <Route path={ClockInRoute.StartUnscheduledDetailsSelectLocation} element={<SelectLocationScreen />} />
      <Route path={ClockInRoute.CommonSelectWorkRole} element={<SelectWorkRoleScreen />} />
      {clockType && (
        <Route
          path={ClockInRoute.ChangeStatus}
          element={
            <ChangeStatusScreen clockType={clockType} changeScreen={onScreenChange} {...confirmation} />
          }
        />
      )}
      <Route
        path={ClockInRoute.ScheduleChangeConsent}
        element={<ScheduleChangeConsentScreen clockType={clockType} />}
      />
      <Route
        path={ClockInRoute.ClopeningConsent}
        element={<ClopeningConsentScreen clockType={clockType} />}
      />
      <Route path={ClockInRoute.Cancelled} element={<CancelledScreen onDone={onDone} />} />
      <Route path={ClockInRoute.MealWaiver} element={<MealWaiverScreen clockType={clockType} />} />
      <Route path={ClockInRoute.Questionnaire} element={<QuestionnaireScreen clockType={clockType} />} />
      <Route
        path={ClockInRoute.QuestionnaireReview}
        element={<QuestionnaireReviewScreen clockType={clockType} />}
      />
      <Route
        path={ClockInRoute.QuestionnaireWarning}
        element={<QuestionnaireWarningScreen clockType={clockType} onDone={() => onDone()} />}
      />
      <Route path={ClockInRoute.Summary} element={<ShiftSummaryScreen onDone={onDone} />} />
      <Route path={ClockInRoute.SummaryRateBad} element={<RateBadShiftScreen onDone={onDone} />} />
      <Route
        path={ClockInRoute.Transfer}
        element={<TransferScreen setLocationRequired={setLocationRequired} />}
      />
      <Route path={ClockInRoute.TransferSelectLocation} element={<TransferSelectLocationScreen />} />
      <Route path={ClockInRoute.TransferSummary} element={<TransferSummaryScreen onDone={onDone} />} />
      <Route path={ClockInRoute.WarningTooFar} element={<TooFarWarningScreen />} />
      <Route path="*" element={null} />
    </Routes>
  );
}
