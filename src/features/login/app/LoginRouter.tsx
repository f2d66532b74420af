import type { ReactNode } from 'react';
import { BrowserRouter } from 'react-router';
import { useIsConsole } from '../../../core/session/AppContext';
import { FlowRouter } from '../../../ui/navigation/FlowRouter';

export interface LoginRouterProps {
  /** Keeps the console's address as it is. */
  forceMemoryRouter?: boolean;
  /** Where the sign-in app lies in the console: "admin/login". */
  baseUrl?: string;
}

/** In the console the pages have addresses, which people keep and share. */
export function LoginRouter({
  forceMemoryRouter,
  baseUrl = 'login',
  children,
}: LoginRouterProps & { children: ReactNode }) {
  const base = `/${baseUrl.replace(/^\/|\/$/g, '')}`;
  // The router would draw nothing at an address that lies elsewhere.
  const isAtBase = `${location.pathname}/`.startsWith(`${base}/`);
  const hasAddresses = useIsConsole() && !forceMemoryRouter && isAtBase;
  if (!hasAddresses) return <FlowRouter>{children}</FlowRouter>;
  return (
    <BrowserRouter basename={base} useTransitions={false}>
      {children}
    </BrowserRouter>
  );
}
