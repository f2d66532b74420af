/*
 * Shows one scoring rule: name, way of calculation, description and points. The type of the
 * advanced rules decides between a table of ranges and a formula, and the plain ranges follow in
 * either case. Parts without data are left out.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import type { AdvancedScoringRules, ScoreRule } from '../api/rewardsRecords';
import { RuleRangeTable } from './RuleRangeTable';

/**
 * A type that isn't listed here has no text, and its value stays undefined.
 */
const CALCULATION_TEXTS: Record<string, string> = {
  Total: 'em:daily-demand-driver-total',
  Proportional: 'em:daily-demand-driver-proportional',
};

/** What an activity is, and the points that it gives. */
export function ActivityRules({ rule }: { rule: ScoreRule }) {
  const { activityGroup, activityDisplayName, activityDescription, activityUnit, rules } = rule;
  // The empty object lets the checks and spreads below work without advanced rules.
  const advanced = rule.advancedScoringRules ?? {};
  return (
    <Activity>
      <h3>{activityDisplayName}</h3>
      {activityGroup === 'Productivity' && <Calculation {...advanced} />}
      {activityDescription && (
        <p>
          <bdi>{activityDescription}</bdi>
        </p>
      )}
      {advanced.ruleType === 'Simple' && <RuleRangeTable ranges={advanced.rules} unit={activityUnit} />}
      {advanced.ruleType === 'Advanced' && <Formula {...advanced} />}
      <RuleRangeTable ranges={rules} unit={activityUnit} />
    </Activity>
  );
}

/**
 * An advanced rule is named as such whatever its `calculationType`; otherwise that type is looked
 * up, so "Total" gives the text for a total.
 */
function Calculation({ ruleType, calculationType = '', selectedChannelType }: AdvancedScoringRules) {
  const { t } = useTexts('em');
  const way = ruleType === 'Advanced' ? 'em:advanced' : CALCULATION_TEXTS[calculationType];
  return (
    <>
      <span>{t('global:label-with-value', { label: t('calculation-type'), value: way && t(way) })}</span>
      {selectedChannelType && (
        <span>{t('global:label-with-value', { label: t('channel'), value: selectedChannelType })}</span>
      )}
    </>
  );
}

/**
 * The formula is fixed to left-to-right, since its signs would change places in a right-to-left
 * language. The description is free text, so `bdi` lets it find its own direction.
 */
function Formula({ formulaDescription, advancedFormula }: AdvancedScoringRules) {
  const { t } = useTexts('em');
  return (
    <>
      {formulaDescription && (
        <div>
          {t('formula-description')}
          <Frame>
            <bdi>{formulaDescription}</bdi>
          </Frame>
        </div>
      )}
      {advancedFormula && (
        <div>
          {t('formula')}
          <Frame dir="ltr">{advancedFormula}</Frame>
        </div>
      )}
    </>
  );
}

const Activity = styled.article({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: 8,
  fontSize: '0.875rem',
  overflowWrap: 'anywhere',
  '& h3, & p': { margin: 0 },
  '& h3': { fontSize: '0.9375rem', fontWeight: 500 },
});

const Frame = styled.div({ marginTop: 4, padding: 8, border: '1px solid #e0e1ea', borderRadius: 4 });
