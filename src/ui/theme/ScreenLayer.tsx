import { type ComponentProps, createContext, useContext } from 'react';

/** Whether an error covers the screen. */
export const ScreenCoveredContext = createContext(false);

/**
 * The element that dialogs, menus and tooltips stand in, at the end of the page. They belong to a screen all the same:
 * what covers the screen takes them out of sight and reach, too, and they come back with it.
 */
export function ScreenLayer({
  style,
  ownerState,
  ...props
}: ComponentProps<'div'> & { ownerState?: unknown }) {
  const isCovered = useContext(ScreenCoveredContext);
  return (
    <div
      {...props}
      style={isCovered ? { ...style, visibility: 'hidden' } : style}
      inert={isCovered || props.inert}
    />
  );
}
