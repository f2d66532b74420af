import { useAppContext } from '../../../core/session/AppContext';

/** Whether somebody may look at the settings, but not change them. */
export function useIsReadOnly() {
  const { hasPermission } = useAppContext();
  return hasPermission('tavrin.readonly') && !hasPermission('tavrin.partial.write');
}
