import { Component, type ReactNode } from 'react';
import { JsErrorFallback, type JsErrorFallbackProps } from './JsErrorFallback';

interface ErrorBoundaryProps extends Omit<JsErrorFallbackProps, 'error'> {
  children: ReactNode;
}

/** Keeps a failure to render from taking down what surrounds it. It stays on its fallback until mounted anew. */
export class ErrorBoundaryWithFallback extends Component<
  ErrorBoundaryProps,
  { caught?: { error: unknown } }
> {
  override state: { caught?: { error: unknown } } = {};

  static getDerivedStateFromError(error: unknown) {
    return { caught: { error } };
  }

  override render() {
    const { children, ...fallbackProps } = this.props;
    const { caught } = this.state;
    return caught ? <JsErrorFallback {...fallbackProps} error={caught.error} /> : children;
  }
}
