/** Heights in pixels that the clock-in screens report to the host: with the keyboard open, and at rest. */
export const EXPANDED_WIDGET_HEIGHT = 574;
export const COLLAPSED_WIDGET_HEIGHT = 271;
/** What the reason of a failed punch adds above the buttons. */
export const FAILURE_HEIGHT = 56;
