import { useEffect } from 'react';
import { afterPaint } from '../../../core/platform/afterPaint';
import type { LoginStartValues } from '../context/LoginState';
import { PageProgress } from '../layout/PageProgress';
import { LoginRouteSwitch, loadOtherPages } from './LoginRouteSwitch';
import { useLoginStart } from './useLoginStart';

/** Shows the pages once it is clear who and which enterprise they are about. */
export function LoginBootstrap(values: LoginStartValues) {
  // At hand once somebody wants to go on.
  useEffect(() => afterPaint(() => loadOtherPages().catch(() => {})), []);
  return useLoginStart(values) ? <LoginRouteSwitch /> : <PageProgress />;
}
