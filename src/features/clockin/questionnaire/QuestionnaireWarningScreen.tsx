/*
 * Shows the warning and lets the worker's rights decide how it ends. Without `canClockInOther`
 * there is a prompt and one button, which calls `onDone`; with it, there is a choice between
 * `onDone` and clocking in anyway. What clocking in anyway involves depends on how the warning was
 * reached: directly after a questionnaire the punch goes on at once, else the position is checked
 * first.
 */
import styled from '@emotion/styled';
import { useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { useGeofenceValidation } from '../checks/useGeofenceValidation';
import { useClockInWorker } from '../clocks/useClockStore';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { ActionButton } from '../parts/ActionButton';
import { ActionPair } from '../parts/ActionPair';
import { BottomActionBar } from '../parts/BottomActionBar';
import { Divider } from '../parts/Divider';
import { ScreenTitle } from '../parts/ScreenTitle';
import { WarningSign } from '../parts/WarningSign';
import { usePunchContext } from '../punch/PunchProvider';
import { toPosition, useCurrentPosition } from '../punch/useCurrentPosition';
import { QuestionBody } from '../questions/questionLayout';
import { useQuestionRoute } from '../questions/useQuestionRoute';

/** Tells somebody that their answers call for a manager. Whoever is one can clock in all the same. */
export function QuestionnaireWarningScreen({ onDone }: { onDone: () => void }) {
  const { t } = useTexts('clockIn');
  const { canClockInOther } = useClockInWorker();
  // `goTo` adds to the present route state, so the review opened from here still knows the
  // location, and `fromWarning` makes it offer only a way back.
  const { goTo } = useQuestionRoute();
  const { clockInAnyway, isLoading } = useClockInAnyway();
  return (
    <>
      <ScreenTitle icon={<WarningSign />}>{t('questionnaire-warning-title')}</ScreenTitle>
      <Divider />
      <QuestionBody style={{ textAlign: 'center' }}>
        {t('questionnaire-warning-details')}
        {!canClockInOther && <p>{t('questionnaire-warning-prompt')}</p>}
        <AnswersLink onClick={() => goTo(ClockInRoute.QuestionnaireReview, { fromWarning: true })}>
          {t('questionnaire-warning-button-label-view-answers')}
        </AnswersLink>
      </QuestionBody>
      <BottomActionBar>
        {canClockInOther ? (
          <ActionPair>
            <ActionButton onClick={() => onDone()}>{t('button-label-cancel')}</ActionButton>
            <ActionButton variant="outlined" loading={isLoading} onClick={clockInAnyway}>
              {t('button-label-clock-in-anyway')}
            </ActionButton>
          </ActionPair>
        ) : (
          <ActionButton onClick={() => onDone()}>{t('button-label-done')}</ActionButton>
        )}
      </BottomActionBar>
    </>
  );
}

/** Leads on to the next question, or to the punch. */
function useClockInAnyway() {
  // The check gets the position as it was at the render whose button was pressed.
  const position = toPosition(useCurrentPosition());
  const { state, businessId, goTo } = useQuestionRoute();
  const geofence = useGeofenceValidation(businessId);
  const { answer } = usePunchContext();
  const [isLoading, setIsLoading] = useState(false);

  async function clockInAnyway() {
    // Here the answers were given a moment ago, so `answer` is called without a value and the
    // geofence isn't asked.
    if (state.fromQuestionnaire) return answer();
    setIsLoading(true);
    const { valid } = await geofence.submit(position);
    // A position outside does two things, in this order: it opens the screen that says so, and
    // then it calls `answer(false)`. A valid one only leads to `answer(true)`.
    if (!valid) goTo(ClockInRoute.WarningTooFar, { businessId });
    answer(valid);
  }

  return { clockInAnyway, isLoading };
}

const AnswersLink = styled(PlainButton)(({ theme }) => ({
  display: 'block',
  marginInline: 'auto',
  minHeight: 44,
  color: theme.colors.primary,
  textDecoration: 'underline',
}));
