/*
 * Shows the scoring rules for one engagement over the chosen period, split into tabs by
 * `RuleGroupTabs`. The page goes from the loader to either the tabs or, for an empty list,
 * `NothingYet`.
 */
import { useTexts } from '../../../i18n/useTexts';
import { Loader } from '../../../ui/feedback/Loader';
import { HostTitle } from '../../../ui/layout/HostTitle';
import { useGetScoreRulesQuery } from '../api/rewardsApi';
import { NothingYet } from '../parts/NothingYet';
import { Column, Page } from '../periods/PeriodPage';
import { usePeriodDays } from '../periods/usePeriodDays';
import { useGoBack } from '../root/useGoBack';
import { useNeededQueries } from '../root/useNeededQueries';
import { RuleGroupTabs } from './RuleGroupTabs';

/** What points are given for. */
export function RulesScreen({ engagementId }: { engagementId?: string }) {
  const { t } = useTexts('em');
  const days = usePeriodDays() ?? { fromDate: '', toDate: '' };
  // Runs even before the period is known, with blank dates. `currentData` is empty again once the
  // arguments change, so the loader replaces the rules of the former period.
  const rules = useGetScoreRulesQuery({ engagementId, ...days });
  useNeededQueries(rules);
  useGoBack();
  return (
    <Page>
      <HostTitle>{t('rules')}</HostTitle>
      {rules.currentData ? (
        <Column>
          {rules.currentData.length ? <RuleGroupTabs rules={rules.currentData} /> : <NothingYet />}
        </Column>
      ) : (
        <Loader color="primary" bgColor="#fff" />
      )}
    </Page>
  );
}
