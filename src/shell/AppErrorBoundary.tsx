import styled from '@emotion/styled';
import { Component, type ReactNode } from 'react';
import { AppContext, type AppContextValue } from '../core/session/AppContext';
import { CONNECTION_LOST, SESSION_ENDED } from '../core/session/appErrors';
import { useTexts } from '../i18n/useTexts';
import { ConnectionNoticesContext } from '../ui/feedback/ConnectionNotice';
import { ErrorView } from '../ui/feedback/ErrorView';
import { ScreenCoveredContext } from '../ui/theme/ScreenLayer';
import { FirstContent } from './FirstContent';

interface AppErrorBoundaryProps {
  onCrash?: () => void;
  wayOut?: ReactNode;
  children: ReactNode;
}

interface AppErrorBoundaryState {
  hasFailed: boolean;
  /** How many parts of the screen say themselves that the connection is gone. */
  noticeCount: number;
}

/**
 * Covers the screen with the error view while the app state holds an error. The screen stays mounted below it, out of
 * sight and reach with its open dialogs, so that nothing a person has typed is lost; a successful refresh uncovers it as
 * it was. Only a screen that failed to render starts anew.
 */
export class AppErrorBoundary extends Component<AppErrorBoundaryProps, AppErrorBoundaryState> {
  static override contextType = AppContext;
  declare context: AppContextValue;
  override state = { hasFailed: false, noticeCount: 0 };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch() {
    this.props.onCrash?.();
  }

  override componentDidMount() {
    addEventListener('online', this.refreshLost);
  }

  override componentWillUnmount() {
    removeEventListener('online', this.refreshLost);
  }

  /** The signal is back: nobody has to ask for what it took away. */
  refreshLost = () => {
    const { appError, isOffline } = this.context.appState;
    if (isOffline || appError === CONNECTION_LOST) this.refresh().catch(() => {});
  };

  refresh = async () => {
    await this.context.loadMainData(true);
    this.context.setAppError(false);
    this.setState({ hasFailed: false });
  };

  keepUncovered = () => {
    const count = (change: number) =>
      this.setState(({ noticeCount }) => ({ noticeCount: noticeCount + change }));
    count(1);
    return () => count(-1);
  };

  override render() {
    const { appError, isOffline: hasLostCall } = this.context.appState;
    const { hasFailed, noticeCount } = this.state;
    const isLost = appError === CONNECTION_LOST;
    const isOffline = isLost || Boolean(hasLostCall);
    const isCovered = hasFailed || (isLost ? noticeCount === 0 : Boolean(appError));
    const { refresh, keepUncovered } = this;
    return (
      <>
        {isCovered && (
          <Cover ref={showToScreenReaders}>
            {this.props.wayOut}
            <AppErrorView appError={appError} refresh={refresh} />
          </Cover>
        )}
        {/* Whatever a person who has gone had on the screen goes, too. */}
        {!hasFailed && appError !== SESSION_ENDED && (
          <ConnectionNoticesContext value={{ isOffline, refresh, keepUncovered }}>
            <ScreenCoveredContext value={isCovered}>
              <Screen inert={isCovered} isCovered={isCovered}>
                {this.props.children}
              </Screen>
            </ScreenCoveredContext>
          </ConnectionNoticesContext>
        )}
      </>
    );
  }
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
