/*
 * Sorts the rules into groups and shows one group at a time behind tabs. The chosen id is the only
 * state; the groups are worked out anew from `rules` at each render. The width of the screen
 * decides whether the tabs stand beside the content or above it.
 */
import styled from '@emotion/styled';
import useMediaQuery from '@mui/material/useMediaQuery';
import { useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { ListItems } from '../../../ui/feedback/ListItems';
import { TabsBar } from '../../../ui/navigation/TabsBar';
import { themeDevices } from '../../../ui/theme/tokens';
import type { ScoreRule } from '../api/rewardsRecords';
import { Card, CardTitle } from '../parts/cards';
import { ActivityRules } from './ActivityRules';
import { drawGroupIcon } from './groupIcons';
import { groupRules } from './groupRules';

/**
 * Keys are group ids. A group that isn't listed is shown under its bare id.
 */
const GROUP_LABELS: Record<string, string> = {
  WORKPREFERENCES: 'op:em.work-preferences',
  ATTENDANCE: 'op:em.attendance',
  APPENGAGEMENT: 'op:em.app-engagement',
  AVAILABILITY: 'op:em.availability',
  SCHEDULING: 'op:em.scheduling',
  DEFAULT: 'em:default-rules-group',
};

/** One tab for each group of activities: beside its rules, or above them where there is no room. */
export function RuleGroupTabs({ rules }: { rules: ScoreRule[] }) {
  const { t } = useTexts('em');
  const isWide = useMediaQuery(themeDevices.sm);
  const groups = groupRules(rules);
  const [shownId, show] = useState(groups[0]?.id);
  // The state keeps its first value when `rules` change, so the chosen id may be missing from the
  // new groups. The first group then stands in.
  const shown = groups.find(({ id }) => id === shownId) ?? groups[0];
  // No groups, no panel. The return has to stay below the hooks, which must run at each render.
  if (!shown) return null;
  const nameGroup = (id: string) => (GROUP_LABELS[id] ? t(GROUP_LABELS[id]) : id);
  return (
    <Panel isWide={isWide}>
      <TabsBar
        label={t('rules')}
        vertical={isWide}
        tab={shown.id}
        onChange={show}
        tabs={groups.map(({ id }) => ({ value: id, label: nameGroup(id), icon: drawGroupIcon(id) }))}
      />
      <Content role="tabpanel" aria-label={nameGroup(shown.id)}>
        <CardTitle>{nameGroup(shown.id)}</CardTitle>
        <ListItems items={shown.rules} keyOf={({ activityType }) => activityType}>
          {(rule) => <ActivityRules rule={rule} />}
        </ListItems>
      </Content>
    </Panel>
  );
}

/**
 * The doubled `&&` makes these rules outweigh MUI's own styles for tabs.
 */
const Panel = styled(Card)<{ isWide: boolean }>(({ isWide }) => ({
  display: 'grid',
  gridTemplateColumns: isWide ? '180px minmax(0, 1fr)' : 'minmax(0, 1fr)',
  padding: 0,
  ...(isWide && {
    '&& .MuiTabs-indicator': { display: 'none' },
    '&& .MuiTab-root': {
      justifyContent: 'flex-start',
      maxWidth: 'none',
      borderBottom: '1px solid #e0e1ea',
      textAlign: 'start',
      '&.Mui-selected': { background: '#f3f6f8' },
    },
  }),
}));

/**
 * `start` keeps short content at the top when the column of tabs is taller.
 */
const Content = styled.div({ display: 'grid', alignContent: 'start', gap: 24, padding: 16 });
