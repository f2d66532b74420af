import styled from '@emotion/styled';
import { Component, type ReactNode } from 'react';
import { AppContext, type AppContextValue } from '../core/session/AppContext';
import { SESSION_ENDED } from '../core/session/appErrors';
import { useTexts } from '../i18n/useTexts';
import { ErrorView } from '../ui/feedback/ErrorView';
import { FirstContent } from './FirstContent';

interface AppErrorBoundaryProps {
  onCrash?: () => void;
  children: ReactNode;
}

/**
 * Covers the screen with the error view while the app state holds an error. The screen stays mounted below it,
 * out of sight and reach, so that nothing a person has typed is lost; a successful refresh uncovers it as it was.
 * Only a screen that failed to render starts anew.
 */
export class AppErrorBoundary extends Component<AppErrorBoundaryProps, { hasFailed: boolean }> {
  static override contextType = AppContext;
  declare context: AppContextValue;
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch() {
    this.props.onCrash?.();
  }

  reload = async () => {
    await this.context.loadMainData(true);
    this.context.setAppError(false);
    this.setState({ hasFailed: false });
  };

  override render() {
    const { appError } = this.context.appState;
    const { hasFailed } = this.state;
    const isCovered = Boolean(appError) || hasFailed;
    return (
      <>
        {isCovered && (
          <Cover>
            <AppErrorView appError={appError} reload={this.reload} />
          </Cover>
        )}
        {/* Whatever a person who has gone had on the screen goes, too. */}
        {!hasFailed && appError !== SESSION_ENDED && (
          <Screen inert={isCovered} isCovered={isCovered}>
            {this.props.children}
          </Screen>
        )}
      </>
    );
  }
}

function AppErrorView({ appError, reload }: { appError?: string | boolean; reload: () => unknown }) {
  const { t, i18n } = useTexts('global');
  const text = typeof appError === 'string' ? appError : '';
  return (
    <>
      <FirstContent />
      <ErrorView
        message={i18n.exists(text) ? t(text) : text}
        reload={reload}
        showRefreshButton={appError !== SESSION_ENDED}
      />
    </>
  );
}

// Without a height of its own, it doesn't move the screen below it, whose scroll positions stay.
const Cover = styled.div`
  position: sticky;
  top: 0;
  z-index: ${({ theme }) => theme.zIndex.modal};
  height: 0;
  overflow: visible;
`;

const Screen = styled('div', { shouldForwardProp: (name) => name !== 'isCovered' })<{ isCovered: boolean }>`
  display: contents;
  visibility: ${({ isCovered }) => (isCovered ? 'hidden' : 'inherit')};
`;
