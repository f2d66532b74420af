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
  const rows = readRecords(ranges).map((range) => readNumbers(range, 'min', 'max', 'points'));
  if (!rows.length) return null;
  return (
    <WideTable>
      <thead style={{ textTransform: 'uppercase' }}>
        <tr>
          <th scope="col">{t('global:minimum-short')}</th>
          <th scope="col">{t('global:maximum-short')}</th>
          <th scope="col">{labels.rewardsPointsMessage.text}</th>
          {config.isInfractionPointEnabled && <th scope="col">{labels.infractionPointsMessage.text}</th>}
        </tr>
      </thead>
      <tbody>
        {rows.map(({ min, max, pointType, points }) => (
          <tr key={`${min} ${max} ${pointType}`}>
            <td>{formatValue(min)}</td>
            <td>{formatValue(max)}</td>
            <td>{pointType === 'REWARDS' ? formatLimitPrecision(points) : '-'}</td>
            {config.isInfractionPointEnabled && (
              <td>{pointType === 'INFRACTION' ? formatLimitPrecision(points) : '-'}</td>
            )}
          </tr>
        ))}
      </tbody>
    </WideTable>
  );
}

/** A larger value means that there is no limit. */
const LARGEST = 99_999;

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
