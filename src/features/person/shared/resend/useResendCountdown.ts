import { useEffect, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import type { ApiClient } from '../../../../core/rest/ApiClient';
import { useAppContext } from '../../../../core/session/AppContext';
import { appKeyValueStore2 } from '../../../../core/storage/keyValueStores';
import { useResendDelay } from './useResendDelay';

interface ResendCountdownOptions<Args extends unknown[], Answer> {
  request: (api: ApiClient, ...args: Args) => Promise<Answer>;
  /** Names what is sent: a page that opens again within the delay goes on counting. */
  timerId?: string;
  /** When the host has seen the last click, in milliseconds since 1970. */
  lastClickTime?: number;
  /** Off, the next page with this timer goes on counting. */
  clearTimerOnUnmount?: boolean;
  /** Keeps the click for a reload of the page, and tells the host of it. */
  cacheTimerData?: boolean;
}

/** Lets somebody have a code, a link or an e-mail sent again, but not before a delay is over. */
export function useResendCountdown<Args extends unknown[], Answer>({
  request,
  timerId = '',
  lastClickTime,
  clearTimerOnUnmount = true,
  cacheTimerData = true,
}: ResendCountdownOptions<Args, Answer>) {
  const { quietApi } = useAppContext();
  const key = `${timerId}-resendButtonClickedTime`;
  const { secondsToResend, startFrom } = useResendDelay(() =>
    // The clock may have been set back since.
    Math.min(Date.now(), lastClickTime ?? appKeyValueStore2.get<number>(key) ?? 0),
  );
  const [loading, setLoading] = useState(false);
  const isOver = secondsToResend === 0;

  useEffect(() => {
    if (isOver) appKeyValueStore2.remove(key);
  }, [isOver, key]);

  useEffect(() => {
    if (clearTimerOnUnmount) return () => appKeyValueStore2.remove(key);
  }, [clearTimerOnUnmount, key]);

  /** Gives the answer to the request, and fails when that does. After a failure there is nothing to wait for. */
  async function resendVerification(...args: Args) {
    setLoading(true);
    try {
      const answer = await request(quietApi, ...args);
      const now = Date.now();
      startFrom(now);
      if (cacheTimerData) {
        appKeyValueStore2.set(key, now);
        dispatchIntegrationEvent(INTEGRATION_EVENTS.login.resendButtonClicked, now);
      }
      return answer;
    } finally {
      setLoading(false);
    }
  }

  return { loading, resendVerification, secondsToResend };
}
