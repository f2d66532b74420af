import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { useIsConsole } from '../../../core/session/AppContext';
import { useEnterpriseProfile } from '../context/LoginStateContext';
import { AuthPageAside } from './AuthPageAside';
import { AuthPageFooter } from './AuthPageFooter';

/** The frame of the sign-in pages: the bare page on a phone; on a wide screen a card over the enterprise's picture. */
export function AuthPageLayout({ children }: { children: ReactNode }) {
  const isConsole = useIsConsole();
  const { splashUrl } = useEnterpriseProfile() ?? {};
  return (
    <Page splashUrl={splashUrl}>
      <Card>
        <AuthPageAside />
        <Content>{children}</Content>
      </Card>
      {isConsole && <AuthPageFooter />}
    </Page>
  );
}

const Page = styled('div', { shouldForwardProp: (name) => name !== 'splashUrl' })<{ splashUrl?: string }>(
  ({ theme, splashUrl }) => ({
    display: 'flex',
    flexDirection: 'column',
    alignItems: 'center',
    minHeight: ['100vh', '100dvh'],
    background: 'linear-gradient(#eef1fb, #fff 320px)',
    [`@media ${theme.themeDevices.sm}`]: {
      justifyContent: 'space-between',
      gap: 24,
      padding: '40px 24px 16px',
      background: splashUrl
        ? `center / cover url(${JSON.stringify(splashUrl)})`
        : 'linear-gradient(160deg, #dfe5f7, #f3f6f8 60%, #ffeedd)',
    },
  }),
);

const Card = styled.div(({ theme }) => ({
  display: 'flex',
  flex: 1,
  width: '100%',
  [`@media ${theme.themeDevices.sm}`]: {
    flex: 'none',
    width: 780,
    maxWidth: '100%',
    minHeight: 'min(700px, 100dvh - 112px)',
    marginBlock: 'auto',
    borderRadius: 12,
    overflow: 'hidden',
    background: '#fff',
    boxShadow: '0 12px 40px rgba(36, 35, 101, 0.16)',
  },
}));

const Content = styled.main({ display: 'flex', flex: 1, flexDirection: 'column', minWidth: 0 });
