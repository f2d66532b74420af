import type { LoginStartValues } from '../context/LoginState';
import { PageProgress } from '../layout/PageProgress';
import { LoginRouteSwitch } from './LoginRouteSwitch';
import { useLoginStart } from './useLoginStart';

/** Shows the pages once it is clear who and which enterprise they are about. */
export function LoginBootstrap(values: LoginStartValues) {
  return useLoginStart(values) ? <LoginRouteSwitch /> : <PageProgress />;
}
