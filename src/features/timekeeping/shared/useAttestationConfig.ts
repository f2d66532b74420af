import { useCallback } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import { fetchAttestationConfig } from '../api/settingsCalls';
import { useLatestCall } from './useLatestCall';

/** The state of the request and the function that sends it for a worker. The settings are the `record` of its value. */
export function useAttestationConfig() {
  const { api } = useAppContext();
  return useLatestCall(useCallback((workerId?: string) => fetchAttestationConfig(api, workerId), [api]));
}
