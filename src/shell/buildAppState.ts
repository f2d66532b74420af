import type { AppState, HostOptions } from '../core/session/sessionRecords';

/** What the app state starts with: the host options, less those that only the shell reads. */
export function buildAppState(hostOptions: HostOptions): AppState {
  const { locale, use24h, nonPersistent, onComponentDidMount, switches, needsSwitches, ...appState } =
    hostOptions;
  return {
    ...appState,
    needsSession: hostOptions.needsSession ?? true,
    needsProfileInfo: hostOptions.needsProfileInfo ?? true,
    needsBusinessInfo: needsBusiness(hostOptions),
  };
}

/** Whether the screen waits for a business. `requiresBusiness` is the newer name and wins. */
export const needsBusiness = ({ requiresBusiness, needsBusinessInfo }: HostOptions) =>
  requiresBusiness ?? needsBusinessInfo ?? true;
