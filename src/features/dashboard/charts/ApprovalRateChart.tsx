/*
 * Turns the counts into percentages and marked hours, and gives both to the drawing and to a list
 * that describes it in words, so the two show the same figures.
 */
import { useTexts } from '../../../i18n/useTexts';
import { ApprovalCurve } from './ApprovalCurve';
import { type ApprovalCounts, findMarks, readPercentages } from './approvalRate';
import { ChartSurface } from './ChartSurface';

/** How soon timesheets are approved, hour by hour. */
export function ApprovalRateChart({ counts }: { counts: ApprovalCounts }) {
  const { t } = useTexts('ta');
  const percentages = readPercentages(counts);
  // These are indexes into `percentages`, counted from 0, so the list adds 1: index 23 reads as 24
  // hours.
  const marks = findMarks(counts);
  return (
    <ChartSurface
      minHeight={120}
      description={
        <ul aria-label={t('timesheet-approval-rate')}>
          {marks.map((hour) => (
            <li key={hour}>
              {t('global:duration.x-hrs', { count: hour + 1 })}: {percentages[hour]}%
            </li>
          ))}
        </ul>
      }
    >
      {(size) => <ApprovalCurve size={size} percentages={percentages} marks={marks} />}
    </ChartSurface>
  );
}
