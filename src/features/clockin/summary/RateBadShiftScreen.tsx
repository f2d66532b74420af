/*
 * Lets the worker pick one cause for a bad rating and submit it. The choice stays in local state
 * until the button hands it to rate, which sends it and then ends the flow through onDone, even
 * when sending fails.
 */
import { useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import type { RatingCause } from '../api/clockinCalls';
import type { ClockInConfirmationProps } from '../confirmation/ClockInConfirmationFlow';
import { ChoiceGroup } from '../parts/ChoiceGroup';
import { ScreenTitle } from '../parts/ScreenTitle';
import { SubmitBar } from '../parts/SubmitBar';
import { QuestionBody } from '../questions/questionLayout';
import { SadFaceIcon } from './faceIcons';
import { useEndWithRating } from './useEndWithRating';

/** Asks what was wrong with the shift. */
export function RateBadShiftScreen({ onDone }: Pick<ClockInConfirmationProps, 'onDone'>) {
  const { t } = useTexts('clockIn');
  // Starts undefined, so that nothing is chosen beforehand and the submit bar stays disabled; rate
  // is therefore not called from here without a cause.
  const [cause, setCause] = useState<RatingCause>();
  const { rate, isLoading } = useEndWithRating(onDone);
  return (
    <>
      <ScreenTitle icon={<SadFaceIcon size={40} />}>{t('shift-summary-rate-bad-title')}</ScreenTitle>
      <QuestionBody>
        <ChoiceGroup
          label={t('shift-summary-rate-bad-title')}
          options={[
            { value: 'TooBusy', label: t('shift-summary-rate-bad-cause-too-busy') },
            { value: 'SomeoneAbsence', label: t('shift-summary-rate-bad-cause-someone-absence') },
            { value: 'Other', label: t('shift-summary-rate-bad-cause-other') },
          ]}
          value={cause}
          onChange={setCause}
        />
      </QuestionBody>
      <SubmitBar loading={isLoading} disabled={!cause} onClick={() => rate(false, cause)} />
    </>
  );
}
