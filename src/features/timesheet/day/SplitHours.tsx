/*
 * Draws up to two lines under the punches, one for the hours before midnight and one for those
 * after it. The amounts are formatted by the shared figures hook, whose hour-and-minute setting
 * also picks the matching wording.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { SafeHtml } from '../../../ui/html/SafeHtml';
import { ClockIcon } from '../../../ui/icons/ClockIcon';
import type { PayPeriodSplit } from '../api/dayRecords';
import { useTimesheetFigures } from '../cards/useTimesheetFigures';

/** Says how many hours count in which pay period when a shift runs over the midnight between the two. */
export function SplitHours({ split }: { split: PayPeriodSplit }) {
  const { t } = useTexts('timesheet');
  const { isHourMinutes, formatWorkedTime } = useTimesheetFigures();
  const before = formatWorkedTime({ hours: split.totalHours, minutes: split.totalMinutes });
  const after = formatWorkedTime({ hours: split.totalHoursNextDay, minutes: split.totalMinutesNextDay });
  // With no hours on either side nothing is drawn, not even the border of `Notes`. The hooks stand
  // above this return because they must run on every render.
  if (!split.totalHours && !split.totalHoursNextDay) return null;
  // `Boolean` matters here, as React would print a bare 0 as text.
  return (
    <Notes>
      {Boolean(split.totalHours) && (
        <Note
          html={t(isHourMinutes ? 'hours-split-prev-day-2' : 'hours-split-prev-day', { amount: before })}
        />
      )}
      {Boolean(split.totalHoursNextDay) && (
        <Note
          html={t(isHourMinutes ? 'hours-split-next-day-2' : 'hours-split-next-day', { amount: after })}
        />
      )}
    </Notes>
  );
}

/**
 * The translated sentence carries markup, so it goes through `SafeHtml` instead of being drawn as
 * plain text.
 */
const Note = ({ html }: { html: string }) => (
  <Line>
    <ClockIcon /> <SafeHtml as="span" html={html} profile="document" />
  </Line>
);

const Notes = styled.div({ marginTop: 12, borderTop: '1px solid #e0e3e8', fontSize: '0.75rem' });

const Line = styled.div({ marginTop: 8, '& b, & strong': { fontWeight: 500 } });
