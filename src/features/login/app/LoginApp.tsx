import type { LoginStartValues } from '../context/LoginState';
import { LoginStateProvider } from '../context/LoginStateProvider';
import { LoginFrame } from './LoginFrame';
import { LoginRouter, type LoginRouterProps } from './LoginRouter';

/** Takes somebody from the first page to a session. Another page, company or error from the host starts it anew. */
export function LoginApp({ forceMemoryRouter, baseUrl, ...values }: LoginRouterProps & LoginStartValues) {
  const { defaultRoute, urlEnterpriseName, companyIdentifier, loginErrorMessage } = values;
  return (
    <LoginStateProvider key={[defaultRoute, urlEnterpriseName, companyIdentifier, loginErrorMessage].join()}>
      <LoginRouter forceMemoryRouter={forceMemoryRouter} baseUrl={baseUrl}>
        <LoginFrame {...values} />
      </LoginRouter>
    </LoginStateProvider>
  );
}
