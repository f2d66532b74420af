/*
 * Asks a yes-or-no question about a missed meal, stores the reply in the shared store and lets the
 * punch go on. The choice stays with the screen until submit, so changing it beforehand dispatches
 * nothing.
 */
import { useStoreDispatch } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import type { WaiverType } from '../../timekeeping/shared/clockRecords';
import { ChoiceGroup } from '../parts/ChoiceGroup';
import { ScreenTitle } from '../parts/ScreenTitle';
import { SubmitBar } from '../parts/SubmitBar';
import { WarningSign } from '../parts/WarningSign';
import { usePunchContext } from '../punch/PunchProvider';
import { QuestionBody } from '../questions/questionLayout';
import { useChoices } from '../questions/useChoices';
import { setWaiverType } from '../state/mealWaiverSlice';

/** Asks somebody who had no meal whether they did without it. */
export function MealWaiverScreen() {
  const { t } = useTexts(['clockIn', 'global']);
  const dispatch = useStoreDispatch();
  const [{ waiverType }, choose] = useChoices<{ waiverType?: WaiverType }>({});
  const { answer } = usePunchContext();

  // Both replies take the same way: 'NotWaived' is stored just like 'Waived', and neither ends the
  // action here.
  function submit() {
    // The check narrows the type for the dispatch. The submit bar is disabled without a choice, so
    // a press finds one set.
    if (waiverType) dispatch(setWaiverType(waiverType));
    answer();
  }

  return (
    <>
      <ScreenTitle icon={<WarningSign />}>{t('meal-waiver-message')}</ScreenTitle>
      <QuestionBody>
        <ChoiceGroup
          isRow
          label={t('meal-waiver-message')}
          options={[
            { value: 'Waived', label: t('global:yes') },
            { value: 'NotWaived', label: t('global:no') },
          ]}
          value={waiverType}
          onChange={(chosen) => choose({ waiverType: chosen })}
        />
      </QuestionBody>
      <SubmitBar disabled={!waiverType} onClick={submit} />
    </>
  );
}
