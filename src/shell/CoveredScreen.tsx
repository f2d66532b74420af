import styled from '@emotion/styled';
import type { ReactNode } from 'react';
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
 * sight and reach with its open dialogs, so that nothing a person has typed is lost; a successful refresh uncovers it as
 * it was. A lost connection covers nothing that says so itself, or that somebody has filled in.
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
  return (
    <>
      {isCovered && (
        <Cover ref={showToScreenReaders}>
          {wayOut}
          <AppErrorView appError={appError} refresh={refresh} />
        </Cover>
      )}
      {/* Whatever a person who has gone had on the screen goes, too. */}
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

/** A dialog that was open keeps the rest of the page from screen readers. It is out of sight itself now. */
function showToScreenReaders(element: HTMLElement | null) {
  element?.closest('[aria-hidden="true"]')?.removeAttribute('aria-hidden');
}

// Without a height of its own, it doesn't move the screen below it, whose scroll positions stay. The room above the
// message belongs inside, or it is lost on a page that has been scrolled.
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
