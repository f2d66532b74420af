import { useCallback, useContext, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { moment } from '../../../core/dates/moment';
import { useInterval } from '../../../core/platform/useInterval';
import { useSeenAgain } from '../../../core/platform/useSeenAgain';
import { isNoConnection } from '../../../core/rest/createApiClient';
import { useAppContext } from '../../../core/session/AppContext';
import { useBusiness } from '../../../core/session/useBusiness';
import { widgetCache } from '../../../core/storage/widgetCache';
import { waitToRetry } from '../../../loading/waitToRetry';
import { REPORT_HEADERS, type ReportCall } from '../api/reportCalls';
import { WidgetLoadingContext, WidgetStatus } from './WidgetLoadingContext';
import { buildPayload, type ReportAnswer, type WidgetPayload } from './widgetPayload';
import type { WidgetSettings } from './widgetSettings';

const RETRY_MS = 3000;
const DEFAULT_WIDGET_MAX_AGE_MS = 10 * 60_000;

interface WidgetReportOptions extends WidgetSettings {
  /** Widgets with the same key share their results. */
  cacheKey: string;
  /** Without a call, the widget shows what another one with its key has loaded. */
  call?: ReportCall;
}

/** Why a load has started, and for which widget and place. */
interface Load {
  key?: string;
  reason: 'opened' | 'repeated' | 'forced';
}

export interface WidgetReport<Answer extends ReportAnswer = ReportAnswer> {
  /** Absent until there are figures of the present location. */
  payload?: WidgetPayload<Answer>;
  isLoading: boolean;
  /** How this widget's last load has failed. Other calls of the page say nothing about its figures. */
  problem?: 'failed' | 'offline';
  /** Has the server count anew. */
  reload: () => void;
}

/**
 * Loads the report behind a widget: when it is drawn, at another location, when the host says so, and again while the
 * server is still counting. The console first shows what it has, and asks when that is old.
 */
export function useWidgetReport<Answer extends ReportAnswer>({
  cacheKey,
  call,
  cachePlaceholder,
  widgetRefreshInterval,
}: WidgetReportOptions): WidgetReport<Answer> {
  const { quietApi, isConsole, appState } = useAppContext();
  const { enterpriseId, locationId, profile, business } = appState;
  const { firstDayOfWeek, startOfWeek, businessLoaded } = useBusiness();
  const { setLoadingStatus, setWidgetData, getWidgetData } = useContext(WidgetLoadingContext);
  // The console's own pages read the same cache: the brace at the end belongs to the key.
  const key = `${cacheKey}+${enterpriseId}+${locationId}}`;
  const [load, setLoad] = useState<Load>({ reason: 'opened' });
  const [isLoading, setIsLoading] = useState(false);
  const [problem, setProblem] = useState<WidgetReport['problem']>();
  // A page stays open for days. Figures of last week would pass for those of this one.
  const ofThisWeek = (payload?: WidgetPayload) =>
    payload?.startOfWeek.isSame(startOfWeek) ? payload : undefined;
  const cached = isConsole ? ofThisWeek(readCache(key, profile?.memberId)) : undefined;
  const stored = ofThisWeek(getWidgetData(key)) ?? cached;

  const show = (payload: WidgetPayload) => {
    const isCounting = payload.data.responseStatus === 'PROGRESS';
    setWidgetData(key, payload);
    setLoadingStatus(key, isCounting ? WidgetStatus.Placeholder : WidgetStatus.Loaded);
    setIsLoading(false);
  };

  const askAgain = async (signal: AbortSignal) => {
    await waitToRetry(RETRY_MS);
    if (!signal.aborted) setLoad({ key, reason: 'repeated' });
  };

  const receive = (answer: ReportAnswer, signal: AbortSignal) => {
    const { responseStatus, record, records } = answer;
    const isCounting = responseStatus === 'PROGRESS';
    if (!isCounting && (responseStatus !== 'SUCCESS' || !(record || records))) throw new Error('No report');
    setProblem(undefined);
    if (isCounting) askAgain(signal);
    // Until there are figures, all answers are one long load.
    if (isCounting && !record && !records) return;
    const payload = buildPayload(answer, firstDayOfWeek, startOfWeek);
    if (!isCounting || !cachePlaceholder) widgetCache.set(key, { memberId: profile?.memberId, payload });
    show(payload);
  };

  const start = useEffectEvent((signal: AbortSignal) => {
    // A reload counts only for the location at which somebody asked for it.
    const reason = load.key === key ? load.reason : 'opened';
    if (cached && reason === 'opened' && isFresh(cached, widgetRefreshInterval)) return show(cached);
    if (!call || !businessLoaded) return;
    const query = { forceRefresh: reason === 'forced', ...call.queryParams };
    // While there are figures, only whoever has asked for newer ones hears that they haven't come.
    const isUnseen = reason !== 'forced' && stored?.data.responseStatus === 'SUCCESS';
    setIsLoading(true);
    setLoadingStatus(key, WidgetStatus.Pending);
    quietApi
      .get<ReportAnswer>(call.endpoint, query, REPORT_HEADERS)
      .then((answer) => signal.aborted || receive(answer, signal))
      .catch((error) => {
        if (signal.aborted) return;
        const isLost = isNoConnection(error);
        if (isLost) askAgain(signal);
        if (!isUnseen) setProblem(isLost ? 'offline' : 'failed');
        setLoadingStatus(key);
        setIsLoading(false);
      });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: `load` is new for each one, and `business` when the app loads anew.
  useEffect(() => {
    if (!locationId) return;
    const controller = new AbortController();
    start(controller.signal);
    return () => {
      // Of two loads the later one wins, and what belongs to another location never shows.
      controller.abort();
      setLoadingStatus(key);
    };
  }, [key, business, businessLoaded, load]);

  useInterval(() => setLoad({ key, reason: 'repeated' }), widgetRefreshInterval || undefined);
  useSeenAgain(() => setLoad({ key, reason: 'opened' }));

  const reload = useCallback(() => {
    setProblem(undefined);
    setLoad({ key, reason: 'forced' });
  }, [key]);
  useIntegrationEvent(INTEGRATION_EVENTS.global.reload, reload);

  const language = moment.locale();
  const payload = useMemo(
    // A date keeps the language that it was made in.
    () => stored && { ...stored, startOfWeek: stored.startOfWeek.clone().locale(language) },
    [stored, language],
  ) as WidgetPayload<Answer> | undefined;
  return { payload, isLoading, problem, reload };
}

/** Whoever signs in next on the same page may not be allowed to see what the last person has loaded. */
function readCache(key: string, memberId?: string) {
  const entry = widgetCache.get(key) as { memberId?: string; payload: WidgetPayload } | undefined;
  return entry && entry.memberId === memberId ? entry.payload : undefined;
}

function isFresh({ data, lastUpdatedTime }: WidgetPayload, maxAgeMs = DEFAULT_WIDGET_MAX_AGE_MS) {
  return data.responseStatus === 'SUCCESS' && Date.now() - lastUpdatedTime <= maxAgeMs;
}
