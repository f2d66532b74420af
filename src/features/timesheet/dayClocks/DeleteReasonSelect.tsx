import { useEffect, useRef } from 'react';
import { afterPaint } from '../../../core/platform/afterPaint';
import { ScheduleLevel } from '../../../core/vocabulary/ScheduleLevel';
import { useTexts } from '../../../i18n/useTexts';
import { OptionSelect } from '../../../ui/forms/OptionSelect';
import { useGetTAConfigQuery } from '../api/taConfigApi';
import type { ClockLineProps } from './ClockLine';
import { explainDeletion } from './editClocks';

/** Asks why a clock is deleted, in a line of its own below it, and takes the focus from the menu that was open. */
export function DeleteReasonSelect({
  row,
  problems,
  editRow,
}: Pick<ClockLineProps, 'row' | 'problems' | 'editRow'>) {
  const { t } = useTexts('ta');
  const { data } = useGetTAConfigQuery({ level: ScheduleLevel.Location });
  const reasons = data?.changeReasonTemplatesList ?? [];
  const select = useRef<HTMLElement>(null);
  const isOpenQuestion = reasons.length > 0 && !row.note;
  useEffect(() => {
    if (!isOpenQuestion) return undefined;
    // The button of the menu is disabled now and can't have the focus back. But before the reasons have loaded,
    // somebody may have moved on to another field.
    return afterPaint(() => document.activeElement === document.body && select.current?.focus());
  }, [isOpenQuestion]);
  if (reasons.length === 0) return null;
  return (
    <tr data-reason>
      <td colSpan={7}>
        <OptionSelect
          inputRef={select}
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
