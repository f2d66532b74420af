import { Component, type ReactNode } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { isNoConnection } from '../../../core/rest/createApiClient';
import { describeFailure } from '../context/describeFailure';
import { LoginErrorPage } from './LoginErrorPage';

/** Shows the error page in place of a page that failed, to draw or to load. The frame and its state stay. */
export class LoginErrorBoundary extends Component<{ children: ReactNode }, { caught?: { error: unknown } }> {
  override state: { caught?: { error: unknown } } = {};

  static getDerivedStateFromError(error: unknown) {
    return { caught: { error } };
  }

  override componentDidCatch(error: unknown) {
    // The REST client has told the host of a failed call itself.
    if (!(error instanceof Error) || isNoConnection(error)) return;
    dispatchIntegrationEvent(INTEGRATION_EVENTS.global.onJsError, {
      error: String(error),
      stacktrace: error.stack,
    });
  }

  override render() {
    const { caught } = this.state;
    if (!caught) return this.props.children;
    // Without a connection, a reload of the whole page might bring back nothing at all.
    const retry = () => this.setState({ caught: undefined });
    const reload = isNoConnection(caught.error) ? retry : () => location.reload();
    return <LoginErrorPage message={<Explanation {...caught} />} reload={reload} />;
  }
}

/** Adds the error's own words below ours, for support. */
function Explanation({ error }: { error: unknown }) {
  const hasWords = error instanceof Error && !isNoConnection(error);
  return (
    <>
      {describeFailure(error, 'auth:an-unexpected-error-occurred')}
      {hasWords && (
        <small dir="auto" style={{ display: 'block', marginBlockStart: 8 }}>
          {error.message}
        </small>
      )}
    </>
  );
}
