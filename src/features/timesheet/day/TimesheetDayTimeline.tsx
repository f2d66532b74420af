/*
 * Draws a group for each place and role worked, or a note when nothing was clocked. The first
 * punch of a group gives its key.
 */
import { useTexts } from '../../../i18n/useTexts';
import { ListItems } from '../../../ui/feedback/ListItems';
import type { PayPeriodSplit } from '../api/dayRecords';
import { EmptyNote } from './EmptyNote';
import type { ClockGroup } from './groupClocks';
import { SplitHours } from './SplitHours';
import { TimesheetDayClockGroup } from './TimesheetDayClockGroup';

interface TimesheetDayTimelineProps {
  items: ClockGroup[];
  /**
   * Shown only on the last day of a pay period, where a shift can run into the next one, and
   * independent of whether there are groups.
   */
  payPeriodSplit?: PayPeriodSplit;
}

/** What was clocked on a day. */
export function TimesheetDayTimeline({ items, payPeriodSplit }: TimesheetDayTimelineProps) {
  const { t } = useTexts('timesheet');
  return (
    <>
      {items.length === 0 && <EmptyNote>{t('day-no-clock-entries')}</EmptyNote>}
      <ListItems items={items} keyOf={({ list }) => list[0]?.clockInRecordId}>
        {(group) => <TimesheetDayClockGroup {...group} />}
      </ListItems>
      {payPeriodSplit?.isLastDayOfPayPeriod && <SplitHours split={payPeriodSplit} />}
    </>
  );
}
