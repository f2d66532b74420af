import { isMobileDevice } from '../../../core/platform/platform';
import { useIsConsole } from '../../../core/session/AppContext';

/** Somebody has the console open in a phone's browser: the native app would serve them better. */
export const useIsConsoleOnMobileDevice = () => useIsConsole() && isMobileDevice();
