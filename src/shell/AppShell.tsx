import styled from '@emotion/styled';
import { type ReactNode, StrictMode, Suspense, useEffect, useState } from 'react';
import { AppStateProvider } from '../core/session/AppStateProvider';
import type { Session } from '../core/session/createSession';
import type { HostOptions } from '../core/session/sessionRecords';
import { PassedSwitchesProvider } from '../core/switches/PassedSwitchesProvider';
import { SwitchesLoader } from '../core/switches/SwitchesLoader';
import { useTexts } from '../i18n/useTexts';
import { Dialogs } from '../ui/dialogs/Dialogs';
import { ErrorBoundaryWithFallback } from '../ui/feedback/ErrorBoundaryWithFallback';
import { GlobalStyle } from '../ui/theme/GlobalStyle';
import { ThemeProviders } from '../ui/theme/ThemeProviders';
import { AppErrorBoundary } from './AppErrorBoundary';
import { BusinessGate } from './BusinessGate';
import { needsBusiness } from './buildAppState';
import { FirstContentContext } from './FirstContent';
import { LateSnackbars } from './LateSnackbars';
import { StoreProvider } from './store/StoreProvider';
import { TapGuard } from './TapGuard';
import { ToastListener } from './ToastListener';

interface AppShellProps {
  session: Session;
  hostOptions: HostOptions;
  onFirstContent: () => void;
  /** The screen has failed to draw. The host's next call has to start everything anew. */
  onCrash?: () => void;
  /** The cross of a screen that nothing else closes, for while it is loading, can't be loaded, or has crashed. */
  wayOut?: ReactNode;
  children: ReactNode;
}

/** Everything that a screen finds around it. Host options of a later call reach whatever reads them here. */
export function AppShell(props: AppShellProps) {
  const { session, hostOptions, onFirstContent, onCrash, wayOut, children } = props;
  const { themeName, nonPersistent, onComponentDidMount } = hostOptions;
  const [notifyMounted] = useState(() => onComponentDidMount);
  useEffect(() => callHost(notifyMounted), [notifyMounted]);
  return (
    <StrictMode>
      <FirstContentContext value={onFirstContent}>
        <Suspense>
          <AppStateProvider session={session}>
            <StoreProvider session={session} nonPersistent={nonPersistent}>
              <ThemeProviders themeName={themeName}>
                <GlobalStyle />
                <TapGuard>
                  <AppErrorBoundary onCrash={onCrash} wayOut={wayOut}>
                    <Switches hostOptions={hostOptions}>
                      <Dialogs>
                        <ToastListener />
                        <ScreenFrame hostOptions={hostOptions} onCrash={onCrash} wayOut={wayOut}>
                          {children}
                        </ScreenFrame>
                      </Dialogs>
                      <LateSnackbars />
                    </Switches>
                  </AppErrorBoundary>
                </TapGuard>
              </ThemeProviders>
            </StoreProvider>
          </AppStateProvider>
        </Suspense>
      </FirstContentContext>
    </StrictMode>
  );
}

/** A host's own function that fails must not take the screen down. */
function callHost(notify?: () => void) {
  try {
    notify?.();
  } catch (error) {
    console.error(error);
  }
}

function Switches({ hostOptions, children }: { hostOptions: HostOptions; children: ReactNode }) {
  const { needsSwitches = true, relyOnPassedSetup, switches } = hostOptions;
  if (!needsSwitches) return children;
  if (switches && relyOnPassedSetup) {
    return <PassedSwitchesProvider switches={switches}>{children}</PassedSwitchesProvider>;
  }
  return <SwitchesLoader>{children}</SwitchesLoader>;
}

type ScreenFrameProps = Pick<AppShellProps, 'hostOptions' | 'onCrash' | 'wayOut' | 'children'>;

function ScreenFrame({ hostOptions, onCrash, wayOut, children }: ScreenFrameProps) {
  const { t } = useTexts('global');
  const screen = (
    <ErrorBoundaryWithFallback
      errorMessage={t('fatal-error')}
      backButton={wayOut && <RoomForWayOut>{wayOut}</RoomForWayOut>}
      onCatch={onCrash}
    >
      <BusinessGate isBusinessNeeded={needsBusiness(hostOptions)} wayOut={wayOut}>
        {children}
      </BusinessGate>
    </ErrorBoundaryWithFallback>
  );
  return hostOptions.themeName === 'console' ? (
    <ConsoleFrame className="tavrin-ui-root">{screen}</ConsoleFrame>
  ) : (
    screen
  );
}

/** The way out floats in a corner, and would cover the message of a crashed screen. */
const RoomForWayOut = styled.div({ height: 48 });

/** On the console, the page around our screen keeps its looks. The container may be a flex box or not. */
const ConsoleFrame = styled.div`
  display: flex;
  flex: 1;
  height: 100%;
  flex-direction: column;
  color: ${({ theme }) => theme.colors.textMain};
  font-family: ${({ theme }) => theme.fontFamilies.primary};
  font-size: 18px;
  transition: all 0.5s linear;

  label {
    font-weight: 400;
  }

  /* Our pages have these rules for all; here they give way to whatever a control says itself. */
  & :where(button, input, select, textarea) {
    font-family: inherit;
  }

  & :where(:focus-visible:not([tabindex='-1'])) {
    outline: 2px solid ${({ theme }) => theme.colors.primary};
    outline-offset: 2px;
  }
`;
