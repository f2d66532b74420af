import type { ScoreRule } from '../api/rewardsRecords';

export interface RuleGroup {
  id: string;
  rules: ScoreRule[];
}

/** The rules by their activity group, in the order of its name. One without a group shows nowhere. */
export function groupRules(rules: ScoreRule[]) {
  const groups = new Map<string, RuleGroup>();
  for (const rule of rules) {
    if (!rule.activityGroup) continue;
    const group = groups.get(rule.activityGroup) ?? { id: rule.activityGroup, rules: [] };
    group.rules.push(rule);
    groups.set(group.id, group);
  }
  return [...groups.values()].sort((one, other) =>
    one.id.localeCompare(other.id, undefined, { sensitivity: 'base' }),
  );
}
