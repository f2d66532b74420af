/*
 * Chooses what the worker sees of the clock: an error with a retry, a spinner, the panel for
 * starting a shift or the panel for one in progress. The hooks bring the clocks, rules, business
 * and roles; taps go out through the callbacks. Taps from both panels pass through one function,
 * which raises a flag before it calls the parent. The flag reaches the buttons by context and
 * stays up until a reload event comes or the widget is seen again.
 */
import styled from '@emotion/styled';
import { useEffect, useEffectEvent, useState } from 'react';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useSeenAgain } from '../../../core/platform/useSeenAgain';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { SizedSpinner } from '../../../ui/feedback/SizedSpinner';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { useCurrentLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useEnterpriseWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { useClockStatus } from '../clocks/useClockStatus';
import { useClockStore } from '../clocks/useClockStore';
import { useCurrentShift } from '../clocks/useCurrentShift';
import { useFreshClocks } from '../clocks/useFreshClocks';
import { useRules } from '../clocks/useRules';
import { ClockInPanel } from './ClockInPanel';
import { ShiftInProgressPanel } from './ShiftInProgressPanel';
import { StatusChangeRequestedContext } from './StatusChangeRequestedContext';

interface ClockInStatusWidgetProps {
  onStatusChange: (clockType: ClockType) => void;
  onTransfer: () => void;
  /** The widget may have another height now. */
  onScreenChange: () => void;
}

export function ClockInStatusWidget({
  onStatusChange,
  onTransfer,
  onScreenChange,
}: ClockInStatusWidgetProps) {
  const [isRequested, setIsRequested] = useState(false);
  const clocks = useClockStore();
  const { isPending } = useClockStatus();
  const currentConfig = useCurrentLocationTAConfig();
  const { businessId } = useCurrentShift();
  const shiftConfig = useRules(businessId);
  const business = useBusinessById(businessId);
  const roles = useEnterpriseWorkerRoles();
  // Holds the sources themselves and not mere flags, so that the retry below reloads just those
  // that failed.
  const failed = [currentConfig, clocks].filter(({ hasFailed }) => hasFailed);
  // The clocks count by isReady and not by isLoading: when they are ready but loading again, the
  // panel stays on screen, faded to 0.6, and no spinner takes its place.
  const isLoading = !clocks.isReady || [shiftConfig, business, roles].some((source) => source.isLoading);

  useIntegrationEvent(INTEGRATION_EVENTS.clockInStatus.reload, () => {
    setIsRequested(false);
    clocks.reload();
  });

  useFreshClocks();
  // The drawer that a tap has opened is closed by now: the buttons take taps again.
  useSeenAgain(() => setIsRequested(false));

  // Gives the effect the latest callback without making it a dependency. A parent that passes an
  // inline arrow would otherwise report a change on each of its renders.
  const reportChange = useEffectEvent(onScreenChange);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them changes the height.
  useEffect(() => reportChange(), [isPending, clocks.isLoading, isLoading, failed.length]);

  // What was shown before the failure may be true no longer.
  if (failed.length) {
    const reload = () => Promise.all(failed.map((source) => source.reload()));
    return <ErrorView reload={reload} height={200} />;
  }
  // Has to come after the failure check: clocks that failed before they were ready would otherwise
  // show a spinner and no way to retry.
  if (isLoading) {
    return (
      <Loading>
        <SizedSpinner />
      </Loading>
    );
  }
  // The flag goes up before the call. Should a reload event arrive during open, its false is set
  // last and wins; the other way round the buttons would stay off.
  const ask = (open: () => void) => {
    setIsRequested(true);
    open();
  };
  const changeStatus = (clockType: ClockType) => ask(() => onStatusChange(clockType));
  return (
    <StatusChangeRequestedContext value={isRequested}>
      <div style={{ opacity: clocks.isLoading ? 0.6 : 1 }}>
        {isPending ? (
          <ClockInPanel timeZone={business.timeZone} onStatusChange={changeStatus} />
        ) : (
          <ShiftInProgressPanel onStatusChange={changeStatus} onTransfer={() => ask(onTransfer)} />
        )}
      </div>
    </StatusChangeRequestedContext>
  );
}

const Loading = styled.div(({ theme }) => ({ ...theme.flexCenter, height: 90 }));
