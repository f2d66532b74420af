import { ScheduleLevel } from '../../../core/vocabulary/ScheduleLevel';
import { useTexts } from '../../../i18n/useTexts';
import { OptionSelect } from '../../../ui/forms/OptionSelect';
import { useGetTAConfigQuery } from '../api/taConfigApi';
import type { ClockLineProps } from './ClockLine';
import { explainDeletion } from './editClocks';

/** Asks why a clock is deleted, in a line of its own below it. */
export function DeleteReasonSelect({
  row,
  problems,
  editRow,
}: Pick<ClockLineProps, 'row' | 'problems' | 'editRow'>) {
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
          value={row.note}
          error={problems?.includes('note')}
          onChange={(reason) => editRow(row, (rows, index) => explainDeletion(rows, index, reason))}
        />
      </td>
    </tr>
  );
}
