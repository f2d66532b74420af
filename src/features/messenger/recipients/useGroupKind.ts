import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { useSwitches } from '../../../core/switches/useSwitches';

/** Which groups a business has. Those of roles can be in conversations, too, and in some businesses searched. */
export function useGroupKind() {
  const { isEnabled } = useSwitches();
  const isPreferred = useMessagingPreferences().isRoleGroupsEnabled();
  const hasRoleGroups = isPreferred || isEnabled('FLCUseRoleGroups');
  return {
    hasRoleGroups,
    hasGroupSearch: isPreferred || (hasRoleGroups && isEnabled('EnableRoleGroupsSearchFLC')),
  };
}
