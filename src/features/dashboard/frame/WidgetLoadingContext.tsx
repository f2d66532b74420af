import { createContext, type ReactNode, useMemo, useState } from 'react';
import type { WidgetPayload } from './widgetPayload';

export enum WidgetStatus {
  Pending = 'PENDING',
  Loaded = 'LOADED',
  /** Figures are there, and the server is still counting. */
  Placeholder = 'PLACEHOLDER',
}

interface WidgetLoading {
  /** Whether any widget waits for figures. */
  isLoading: boolean;
  /** Without a status, the widget no longer counts for `isLoading`. */
  setLoadingStatus: (key: string, status?: WidgetStatus) => void;
  getWidgetData: (key: string) => WidgetPayload | undefined;
  setWidgetData: (key: string, payload: WidgetPayload) => void;
  /** When the newest figures of all widgets were counted; 0 without any. */
  getLastUpdatedTime: () => number;
}

/** What the widgets of one dashboard have in common: equal ones, at the same location, share their figures. */
export const WidgetLoadingContext = createContext<WidgetLoading>({
  isLoading: true,
  setLoadingStatus: () => {},
  getWidgetData: () => undefined,
  setWidgetData: () => {},
  getLastUpdatedTime: () => 0,
});

export function WidgetLoadingProvider({ children }: { children: ReactNode }) {
  const [statuses, setStatuses] = useState<Record<string, WidgetStatus | undefined>>({});
  const [payloads, setPayloads] = useState<Record<string, WidgetPayload>>({});
  const value = useMemo(
    () => ({
      isLoading: Object.values(statuses).some((status) => status && status !== WidgetStatus.Loaded),
      setLoadingStatus: (key: string, status?: WidgetStatus) =>
        setStatuses((current) => ({ ...current, [key]: status })),
      getWidgetData: (key: string) => payloads[key],
      setWidgetData: (key: string, payload: WidgetPayload) =>
        setPayloads((current) => ({ ...current, [key]: payload })),
      getLastUpdatedTime: () =>
        Math.max(0, ...Object.values(payloads).map(({ lastUpdatedTime }) => lastUpdatedTime)),
    }),
    [statuses, payloads],
  );
  return <WidgetLoadingContext value={value}>{children}</WidgetLoadingContext>;
}
