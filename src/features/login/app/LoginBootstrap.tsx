import { useEffect } from 'react';
import { afterPaint } from '../../../core/platform/afterPaint';
import type { LoginStartValues } from '../context/LoginState';
import { PageProgress } from '../layout/PageProgress';
import { LoginRouteSwitch, loadOtherPages } from './LoginRouteSwitch';
import { useLoginStart } from './useLoginStart';

/** Shows the pages once it is clear who and which enterprise they are about. */
export function LoginBootstrap(values: LoginStartValues) {
  // Loads the list of the other pages once the first one is drawn, so that nobody waits for it later.
  useEffect(() => afterPaint(() => loadOtherPages().catch(() => {})), []);
  return useLoginStart(values) ? <LoginRouteSwitch /> : <PageProgress />;
}
