import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { useDebouncedCallback } from '../../../ui/forms/useDebouncedCallback';

const QUICK_TAPS_MS = 300;

/** For events on which the host opens something above the page, such as its camera: two quick taps open one. */
export const useAskHostOnce = () =>
  useDebouncedCallback(dispatchIntegrationEvent, QUICK_TAPS_MS) as typeof dispatchIntegrationEvent;
