import styled from '@emotion/styled';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { listenToEvents } from '../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../core/bridge/integrationEvents';
import { useAppContext } from '../core/session/AppContext';
import { SESSION_ENDED } from '../core/session/appErrors';
import { useTexts } from '../i18n/useTexts';
import { ConnectionNoticesContext } from '../ui/feedback/ConnectionNotice';
import { ErrorView } from '../ui/feedback/ErrorView';
import { ScreenCoveredContext } from '../ui/theme/ScreenLayer';
import { FirstContent } from './FirstContent';
import { useLostConnection } from './useLostConnection';

interface CoveredScreenProps {
  hasCrashed: boolean;
  startAnew: () => void;
  wayOut?: ReactNode;
  children: ReactNode;
}

/**
 * Covers the screen with the error view while the app state holds an error. The screen stays mounted below it, out of
 * sight and reach with its open dialogs, so that nothing a person has typed is lost; a successful refresh uncovers it
 * as it was. A lost connection covers neither a screen with a `ConnectionNotice` nor one with something filled in.
 */
export function CoveredScreen({ hasCrashed, startAnew, wayOut, children }: CoveredScreenProps) {
  const { appState, loadMainData, setAppError } = useAppContext();
  const { appError } = appState;

  async function refresh() {
    await loadMainData(true);
    setAppError(false);
    startAnew();
  }

  const { isLost, isKeptOpen, notices } = useLostConnection(refresh);
  const isCovered = hasCrashed || (isLost ? !isKeptOpen : Boolean(appError));
  // Whoever refreshes in the app means the same as with the button of the message.
  const refreshWithApp = useEffectEvent(() => {
    const hasButton = isCovered ? appError !== SESSION_ENDED : notices.isOffline;
    if (hasButton) refresh().catch(() => {});
  });
  useEffect(() => listenToEvents({ [INTEGRATION_EVENTS.global.reload]: () => refreshWithApp() }), []);
  return (
    <>
      {isCovered && (
        <Cover ref={showToScreenReaders}>
          {wayOut}
          <AppErrorView appError={appError} refresh={refresh} />
        </Cover>
      )}
      {/* When the session has ended, nothing of what the person had on the screen may stay in the page. */}
      {!hasCrashed && appError !== SESSION_ENDED && (
        <ConnectionNoticesContext value={notices}>
          <ScreenCoveredContext value={isCovered}>
            <Screen inert={isCovered} isCovered={isCovered}>
              {children}
            </Screen>
          </ScreenCoveredContext>
        </ConnectionNoticesContext>
      )}
    </>
  );
}

interface AppErrorViewProps {
  appError?: string | boolean;
  refresh: () => unknown;
}

function AppErrorView({ appError, refresh }: AppErrorViewProps) {
  const { t, i18n } = useTexts('global');
  const text = typeof appError === 'string' ? appError : '';
  return (
    <>
      <FirstContent />
      <ErrorView
        message={i18n.exists(text) ? t(text) : text}
        reload={refresh}
        showRefreshButton={appError !== SESSION_ENDED}
      />
    </>
  );
}

/** An open dialog hides the rest of the page from screen readers, this message included. */
function showToScreenReaders(element: HTMLElement | null) {
  element?.closest('[aria-hidden="true"]')?.removeAttribute('aria-hidden');
}

// It has no height, so that the screen below stays in its place and keeps its scroll positions. `flow-root` keeps the
// room above the message inside: on a page that has been scrolled, it would be lost.
const Cover = styled.div`
  display: flow-root;
  position: sticky;
  top: 0;
  z-index: ${({ theme }) => theme.zIndex.modal};
  height: 0;
  overflow: visible;
  font-family: ${({ theme }) => theme.fontFamilies.primary};
`;

const Screen = styled('div', { shouldForwardProp: (name) => name !== 'isCovered' })<{ isCovered: boolean }>`
  display: contents;
  visibility: ${({ isCovered }) => (isCovered ? 'hidden' : 'inherit')};
`;
