import { ScheduleLevel } from '../../../core/vocabulary/ScheduleLevel';
import { useTexts } from '../../../i18n/useTexts';
import { OptionSelect } from '../../../ui/forms/OptionSelect';
import { useGetTAConfigQuery } from '../api/taConfigApi';
import { explainDeletion } from './editClocks';
import type { ClockRows } from './useClockRows';

/** Asks why a clock is deleted, in a line of its own below it. */
export function DeleteReasonSelect({ clocks, index }: { clocks: ClockRows; index: number }) {
  const { t } = useTexts('ta');
  const { data } = useGetTAConfigQuery({ level: ScheduleLevel.Location });
  const reasons = data?.changeReasonTemplatesList ?? [];
  return (
    <tr data-reason>
      <td colSpan={7}>
        <OptionSelect
          width="100%"
          placeholder={t('select-reason')}
          options={reasons.map(({ reason }) => ({ value: reason, label: reason }))}
          value={clocks.rows[index]?.note}
          error={clocks.problems[index]?.includes('note')}
          onChange={(reason) => clocks.edit((rows) => explainDeletion(rows, index, reason))}
        />
      </td>
    </tr>
  );
}
