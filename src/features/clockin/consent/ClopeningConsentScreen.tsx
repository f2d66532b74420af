/*
 * Shows how short the time between two shifts is and asks for a yes or no. Submitting splits in
 * two: a refusal goes through useDeclineConsent, while a confirmation is recorded and handed back
 * to the punch context, which carries on.
 */
import { useTexts } from '../../../i18n/useTexts';
import { Divider } from '../parts/Divider';
import { ScreenTitle } from '../parts/ScreenTitle';
import { SubmitBar } from '../parts/SubmitBar';
import { WarningSign } from '../parts/WarningSign';
import { usePunchContext } from '../punch/PunchProvider';
import { useAddConsent } from '../punch/useAddConsent';
import { Acknowledgement, QuestionBody } from '../questions/questionLayout';
import { useChoices } from '../questions/useChoices';
import { useClopeningConsentData } from '../questions/useQuestionData';
import type { ConsentRecord } from '../state/consentsSlice';
import { ConsentChoice } from './ConsentChoice';
import { useDeclineConsent } from './useDeclineConsent';
import { useDurationText } from './useDurationText';

/** Asks somebody who closed late whether they want to open early. */
export function ClopeningConsentScreen() {
  const { t } = useTexts('clockIn');
  const describe = useDurationText();
  // Zero stands in while the question's data has no minutes, so describe() always gets a number.
  const { clopeningMinutes = 0 } = useClopeningConsentData();
  const [{ action }, choose] = useChoices<Partial<ConsentRecord>>({});
  const addConsent = useAddConsent();
  const { decline, isLoading } = useDeclineConsent();
  const { answer } = usePunchContext();

  // Whatever isn't 'Decline' counts as confirmed here. That holds only because the submit bar
  // stays disabled until an action is chosen.
  function submit() {
    if (action === 'Decline') return decline('Clopening');
    // The consent is recorded before answer() lets the punch go on. A refusal has already returned
    // above and reaches neither call.
    addConsent('Clopening', 'Confirm');
    answer();
  }

  return (
    <>
      <ScreenTitle icon={<WarningSign />}>{t('clopening-consent-title')}</ScreenTitle>
      <Divider />
      <QuestionBody>
        <Acknowledgement>
          {t('clopening-consent-acknowledgement', { duration: describe(clopeningMinutes) })}
        </Acknowledgement>
        <ConsentChoice
          label={t('clopening-consent-title')}
          value={action}
          onChange={(chosen) => choose({ action: chosen })}
        />
      </QuestionBody>
      <SubmitBar loading={isLoading} disabled={!action} onClick={submit} />
    </>
  );
}
