/*
 * Draws one run from top to bottom: clock-in, breaks, clock-out and cash tips. buildTimeline turns
 * the records and the plan into entries, planned ones included, and TimelineRow draws each of
 * them. Of the plan, the rows get only the progressive flag, which decides whether their marks are
 * coloured.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { BanknoteIcon } from '../../../ui/icons/BanknoteIcon';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import { useCurrencyFormatter } from '../../timekeeping/shared/useCurrencyFormatter';
import { buildTimeline, type TimelinePlan } from './buildTimeline';
import { TimelineRow } from './TimelineRow';
import { TimelineMark } from './timelineMark';

interface ShiftTimelineProps extends TimelinePlan {
  /** The punches from one clock-in to its clock-out. */
  progress: ClockRecord[];
}

export function ShiftTimeline({ progress, ...plan }: ShiftTimelineProps) {
  const { t } = useTexts('clockIn');
  const formatCurrency = useCurrencyFormatter();
  // The tips come from the clock-out record, so they are undefined while the run has no ShiftEnd.
  // An amount of 0 still gets its line below.
  const { clockIn, breaks, clockOut, tips } = buildTimeline(progress, plan);
  const { progressive } = plan;
  // The vertical line needs both ends or at least one break. A clock-in alone, with no planned
  // end, stays a single row.
  return (
    <div>
      {clockIn && <TimelineRow entry={clockIn} progressive={progressive} />}
      {((clockIn && clockOut) || breaks.length > 0) && (
        <Middle>
          {breaks.map(({ begin, end }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: breaks are only ever added at the end.
            <div key={index}>
              <TimelineRow entry={begin} progressive={progressive} />
              <Dots />
              <TimelineRow entry={end} progressive={progressive} />
            </div>
          ))}
        </Middle>
      )}
      {clockOut && <TimelineRow entry={clockOut} progressive={progressive} />}
      {tips !== undefined && tips !== null && (
        <div style={{ display: 'flex', alignItems: 'center' }}>
          <TimelineMark>
            <BanknoteIcon size={12} />
          </TimelineMark>
          &nbsp;{formatCurrency(tips, 2)} {t('placeholder-tips-entered')}
        </div>
      )}
    </div>
  );
}

/** The line from clock-in to clock-out runs below the middle of their icons. */
const Middle = styled.div(({ theme }) => ({
  minHeight: 12,
  marginInlineStart: 'calc(0.75rem - 1px)',
  paddingInlineStart: '0.75rem',
  borderInlineStart: `2px solid ${theme.colors.divider}`,
  '& > div': { paddingBlock: 8 },
}));

/**
 * The margin centres the dots below the icon: 0.75rem is half of the 1.5rem mark, and 1px is half
 * of the border.
 */
const Dots = styled.div(({ theme }) => ({
  height: 12,
  marginInlineStart: 'calc(0.75rem - 1px)',
  borderInlineStart: `2px dotted ${theme.colors.disabledColor}`,
}));
