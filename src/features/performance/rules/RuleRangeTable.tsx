/*
 * Draws ranges of values with the points they give, in a column for rewards and, if switched on,
 * one for infractions. The unit decides how the limits read, while the words at the top come from
 * the shared labels.
 */
import { readNumbers, readRecords } from '../../../core/rest/readRecords';
import { formatLimitPrecision } from '../../../i18n/numberFormats';
import { useTexts } from '../../../i18n/useTexts';
import type { ScoreRuleRange } from '../api/rewardsRecords';
import { WideTable } from '../parts/WideTable';
import { usePerformanceRewards } from '../root/PerformanceRewardsContext';

interface RuleRangeTableProps {
  ranges?: ScoreRuleRange[] | null;
  /** What the ranges count. */
  unit?: string;
}

/** The points for each range of values. */
export function RuleRangeTable({ ranges, unit }: RuleRangeTableProps) {
  const { t } = useTexts('em');
  const formatValue = useValueFormat(unit);
  const { config, labels } = usePerformanceRewards();
  // `min`, `max` and `points` go through `readNumbers` before they are compared and formatted
  // below.
  const rows = readRecords(ranges).map((range) => readNumbers(range, 'min', 'max', 'points'));
  const minimum = t('global:minimum-short');
  const maximum = t('global:maximum-short');
  const rewards = labels.rewardsPointsMessage.text;
  // Either the heading or something falsy, so this one value switches both the column's heading
  // and its cells.
  const infractions = config.isInfractionPointEnabled && labels.infractionPointsMessage.text;
  // Callers can hand over missing or empty ranges without a check of their own.
  if (!rows.length) return null;
  return (
    <WideTable>
      <thead style={{ textTransform: 'uppercase' }}>
        <tr>
          <th scope="col">{minimum}</th>
          <th scope="col">{maximum}</th>
          <th scope="col">{rewards}</th>
          {infractions && <th scope="col">{infractions}</th>}
        </tr>
      </thead>
      <tbody>
        {rows.map(({ min, max, pointType, points }) => (
          <tr key={`${min} ${max} ${pointType}`}>
            <td data-column={minimum}>{formatValue(min)}</td>
            <td data-column={maximum}>{formatValue(max)}</td>
            <td data-column={rewards}>{pointType === 'REWARDS' ? formatLimitPrecision(points) : '-'}</td>
            {infractions && (
              <td data-column={infractions}>
                {pointType === 'INFRACTION' ? formatLimitPrecision(points) : '-'}
              </td>
            )}
          </tr>
        ))}
      </tbody>
    </WideTable>
  );
}

/** A larger value means that there is no limit. */
const LARGEST = 99_999;

/**
 * For "Yes/No", 1 reads as yes, while 0 and a missing value read as no. For "Mins", a missing
 * limit reads like an open one. For other units a missing limit leaves the cell empty, 99,999 is
 * still shown as a number, and 100,000 counts as open.
 */
function useValueFormat(unit?: string) {
  const { t } = useTexts('em');
  return (value?: number) => {
    if (unit === 'Yes/No') return t(value ? 'global:yes' : 'global:no');
    const isOpen = (value ?? 0) > LARGEST;
    const isMissing = value === undefined;
    if (unit !== 'Mins') return isOpen ? t('any-points') : !isMissing && formatLimitPrecision(value);
    return isOpen || isMissing ? t('any-minutes') : t('global:duration.x-min-long', { count: value });
  };
}
