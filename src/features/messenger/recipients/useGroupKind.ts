import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { useSwitches } from '../../../core/switches/useSwitches';

/** Which kind of groups a business has. Only role groups can be in conversations, and some businesses search them. */
export function useGroupKind() {
  const { isEnabled } = useSwitches();
  const isPreferred = useMessagingPreferences().isRoleGroupsEnabled();
  const hasRoleGroups = isPreferred || isEnabled('FLCUseRoleGroups');
  return {
    hasRoleGroups,
    hasGroupSearch: isPreferred || (hasRoleGroups && isEnabled('EnableRoleGroupsSearchFLC')),
  };
}
