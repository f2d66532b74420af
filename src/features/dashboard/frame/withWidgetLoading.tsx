import type { ComponentType } from 'react';
import { WidgetLoadingProvider } from './WidgetLoadingContext';

/** Makes a widget a screen of its own, as the app opens it. */
export function withWidgetLoading<Props extends object>(Widget: ComponentType<Props>) {
  return function LoneWidget(props: Props) {
    return (
      <WidgetLoadingProvider>
        <Widget {...props} />
      </WidgetLoadingProvider>
    );
  };
}
