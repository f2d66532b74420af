import { useEffect } from 'react';
import { reportException } from '../../../core/bridge/bridge';
import { ErrorView } from '../../../ui/feedback/ErrorView';

/** The host has named no action that there is. An empty drawer would tell neither the worker nor the host. */
export function UnknownAction() {
  useEffect(() => reportException(new Error('The host has named no known clock type')), []);
  return <ErrorView height={300} showRefreshButton={false} />;
}
