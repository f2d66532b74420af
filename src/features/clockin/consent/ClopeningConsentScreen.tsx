import { useTexts } from '../../../i18n/useTexts';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { Divider } from '../parts/Divider';
import { ScreenTitle } from '../parts/ScreenTitle';
import { SubmitBar } from '../parts/SubmitBar';
import { WarningSign } from '../parts/WarningSign';
import { useAddConsent } from '../punch/useAddConsent';
import { Acknowledgement, QuestionBody } from '../questions/questionLayout';
import { useChoices } from '../questions/useChoices';
import { useClopeningConsentData } from '../questions/useQuestionData';
import { useQuestionRoute } from '../questions/useQuestionRoute';
import type { ConsentRecord } from '../state/consentsSlice';
import { ConsentChoice } from './ConsentChoice';
import { useDeclineConsent } from './useDeclineConsent';
import { useDurationText } from './useDurationText';

/** Asks somebody who closed late whether they want to open early. */
export function ClopeningConsentScreen({ clockType }: { clockType?: ClockType }) {
  const { t } = useTexts('clockIn');
  const describe = useDurationText();
  const { clopeningMinutes = 0 } = useClopeningConsentData();
  const [{ action }, choose] = useChoices<Partial<ConsentRecord>>({});
  const addConsent = useAddConsent();
  const { decline, isLoading } = useDeclineConsent();
  const { goToQuestionnaire } = useQuestionRoute(clockType);

  function submit() {
    if (action === 'Decline') return decline('Clopening');
    addConsent('Clopening', 'Confirm');
    goToQuestionnaire();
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
