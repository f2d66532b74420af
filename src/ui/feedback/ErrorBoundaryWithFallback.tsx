import { Component, type ReactNode } from 'react';
import { JsErrorFallback, type JsErrorFallbackProps } from './JsErrorFallback';

interface ErrorBoundaryProps extends Omit<JsErrorFallbackProps, 'error'> {
  onCatch?: () => void;
  children: ReactNode;
  /** What the children draw: when it changes, they get another try. Otherwise the fallback stays. */
  retryWith?: unknown;
}

interface ErrorBoundaryState {
  caught?: { error: unknown };
  drawn?: unknown;
}

/** Keeps a failure to render from taking down what surrounds it. */
export class ErrorBoundaryWithFallback extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = {};

  static getDerivedStateFromError(error: unknown) {
    return { caught: { error } };
  }

  static getDerivedStateFromProps({ retryWith }: ErrorBoundaryProps, { drawn }: ErrorBoundaryState) {
    return retryWith === drawn ? null : { caught: undefined, drawn: retryWith };
  }

  override componentDidCatch() {
    this.props.onCatch?.();
  }

  override render() {
    const { children, retryWith, onCatch, ...fallbackProps } = this.props;
    const { caught } = this.state;
    return caught ? <JsErrorFallback {...fallbackProps} error={caught.error} /> : children;
  }
}
