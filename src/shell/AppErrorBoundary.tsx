import { Component, type ReactNode } from 'react';
import { CoveredScreen } from './CoveredScreen';

interface AppErrorBoundaryProps {
  onCrash?: () => void;
  wayOut?: ReactNode;
  children: ReactNode;
}

/** Covers the screen while the app state holds an error. A refresh also draws a crashed screen anew. */
export class AppErrorBoundary extends Component<AppErrorBoundaryProps, { hasCrashed: boolean }> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  override componentDidCatch() {
    this.props.onCrash?.();
  }

  startAnew = () => this.setState({ hasCrashed: false });

  override render() {
    const { wayOut, children } = this.props;
    return (
      <CoveredScreen hasCrashed={this.state.hasCrashed} startAnew={this.startAnew} wayOut={wayOut}>
        {children}
      </CoveredScreen>
    );
  }
}
