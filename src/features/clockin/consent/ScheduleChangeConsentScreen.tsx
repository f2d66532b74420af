/*
 * Asks who wanted the changed time and, if it was the employer and the question's data calls for
 * it, whether the worker agrees. The two replies are boiled down to one answer, which decides what
 * submit does: a refusal at the start of a shift goes through useDeclineConsent, and everything
 * else is recorded before the punch goes on. The title words the threshold from the same data.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { ChoiceGroup } from '../parts/ChoiceGroup';
import { Divider } from '../parts/Divider';
import { ScreenTitle } from '../parts/ScreenTitle';
import { SubmitBar } from '../parts/SubmitBar';
import { WarningSign } from '../parts/WarningSign';
import { usePunchContext } from '../punch/PunchProvider';
import { useAddConsent } from '../punch/useAddConsent';
import { Acknowledgement, QuestionBody } from '../questions/questionLayout';
import { useChoices } from '../questions/useChoices';
import { useScheduleChangeConsentData } from '../questions/useQuestionData';
import type { ConsentRecord } from '../state/consentsSlice';
import { ConsentChoice } from './ConsentChoice';
import { useDeclineConsent } from './useDeclineConsent';
import { useDurationText } from './useDurationText';

/** Asks why the worker comes or goes at another time than planned, and whether they agree if a manager wanted it. */
export function ScheduleChangeConsentScreen({ clockType }: { clockType?: ClockType }) {
  const { t } = useTexts('clockIn');
  // Missing data falls back to a threshold of 0 and the type 'ClockAdd'. The type is what the
  // consent is filed under, both when recorded and when declined.
  const {
    minThresholdAddShiftMins = 0,
    showConfirmation,
    type = 'ClockAdd',
  } = useScheduleChangeConsentData();
  const [{ initiatorType, action }, choose] = useChoices<Partial<ConsentRecord>>({});
  // The second question needs both conditions. With showConfirmation unset, 'EmployerInitiated'
  // alone is enough to submit, and the answer is 'Confirm'.
  const isActionAsked = Boolean(showConfirmation) && initiatorType === 'EmployerInitiated';
  // An answer doesn't count once its question is hidden again.
  const answer = isActionAsked ? action : 'Confirm';
  const addConsent = useAddConsent();
  const { decline, isLoading } = useDeclineConsent();
  // Renamed because `answer` already means the worker's reply in this component.
  const { answer: goOn } = usePunchContext();

  function submit() {
    // Empty only while the second question is shown and not yet answered. The submit bar is
    // disabled then too, and the check narrows the type for the calls below.
    if (!answer) return;
    // Only a refused 'ShiftBegin' leaves here. For another clock type, such as 'ShiftEnd',
    // 'Decline' is recorded like a confirmation and the punch goes on.
    if (answer === 'Decline' && clockType === 'ShiftBegin') return decline(type, initiatorType);
    addConsent(type, answer, initiatorType);
    goOn();
  }

  return (
    <>
      <ScreenTitle icon={<WarningSign />}>
        <ThresholdText minutes={minThresholdAddShiftMins} />
      </ScreenTitle>
      <Divider />
      <QuestionBody>
        {t('schedule-change-consent-prompt')}
        <ChoiceGroup
          label={t('schedule-change-consent-prompt')}
          options={[
            { value: 'EmployerInitiated', label: t('consent-employer-initiated-label') },
            { value: 'EmployeeInitiated', label: t('consent-employee-initiated-label') },
          ]}
          value={initiatorType}
          onChange={(chosen) => choose({ initiatorType: chosen })}
        />
        {isActionAsked && (
          <ActionBox>
            <strong>{t('schedule-change-consent-action-title')}</strong>
            <Acknowledgement>{t('schedule-change-consent-acknowledgement')}</Acknowledgement>
            <ConsentChoice
              label={t('schedule-change-consent-action-title')}
              value={action}
              onChange={(chosen) => choose({ action: chosen })}
            />
          </ActionBox>
        )}
      </QuestionBody>
      <SubmitBar loading={isLoading} disabled={!initiatorType || !answer} onClick={submit} />
    </>
  );
}

/** The change in words: "more than 15 minutes" for a threshold of 15, "8 minutes or more" for one of 7. */
function ThresholdText({ minutes }: { minutes: number }) {
  const { t } = useTexts('clockIn');
  const describe = useDurationText();
  // In whole minutes both wordings mean the same limit. 7 % 5 is 2, so the text names 7 + 1 = 8 as
  // the first minute that counts, whereas 15 % 5 is 0 and keeps the round number. The fallback of
  // 0 also takes the "more than" wording.
  return minutes % 5
    ? t('schedule-change-consent-description-equal-or-more', { duration: describe(minutes + 1) })
    : t('schedule-change-consent-description-more', { duration: describe(minutes) });
}

const ActionBox = styled.div(({ theme }) => ({
  marginTop: 8,
  padding: 12,
  border: `1px solid ${theme.colors.divider}`,
  borderRadius: 6,
  '& strong': { display: 'block', marginBottom: 8, fontWeight: 500 },
}));
