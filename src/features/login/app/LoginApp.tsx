import type { LoginStartValues } from '../context/LoginState';
import { LoginStateProvider } from '../context/LoginStateProvider';
import { LoginFrame } from './LoginFrame';
import { LoginRouter, type LoginRouterProps } from './LoginRouter';

/** Takes somebody from the first page to a session. Each place that the host opens starts it anew. */
export function LoginApp({ forceMemoryRouter, baseUrl, ...values }: LoginRouterProps & LoginStartValues) {
  return (
    <LoginStateProvider key={values.defaultRoute}>
      <LoginRouter forceMemoryRouter={forceMemoryRouter} baseUrl={baseUrl}>
        <LoginFrame {...values} />
      </LoginRouter>
    </LoginStateProvider>
  );
}
