/** How the console shows a widget, and how long a result counts. The phone shows its content only. */
export interface WidgetSettings {
  /** Shows, under the pointer, when the figures were counted. */
  showLastUpdatedTime?: boolean;
  /** Names the week under the title. */
  showWeekOfLabel?: boolean;
  /** Draws grey bars in place of the card while there is nothing to show. */
  showWidgetEmptyState?: boolean;
  titleColor?: string;
  /** Keeps figures that the server is still counting out of the cache. */
  cachePlaceholder?: boolean;
  isToday?: boolean;
  /** Shows a button that loads again. */
  showRefreshButton?: boolean;
  /** Loads again this often, in milliseconds. */
  widgetRefreshInterval?: number;
}

export const fullWidgetSettings: WidgetSettings = {
  showLastUpdatedTime: true,
  showWeekOfLabel: true,
  showWidgetEmptyState: true,
};

export const plainWidgetSettings: WidgetSettings = { titleColor: '#002c4a' };
