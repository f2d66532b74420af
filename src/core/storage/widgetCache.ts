/** The last results of the dashboard widgets, so that a widget drawn again has something to show at once. */
export const widgetCache = new Map<string, unknown>();
