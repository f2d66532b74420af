import { useAppContext } from '../../../core/session/AppContext';

/** Whether the viewer may only look: nothing that writes is offered then. */
export function useReadOnlyViewer() {
  const { hasPermission } = useAppContext();
  return hasPermission('tavrin.readonly') || hasPermission('readOnly.mobile.operation');
}
