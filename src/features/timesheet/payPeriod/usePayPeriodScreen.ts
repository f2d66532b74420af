/*
 * Gathers what PayPeriodView shows. The hooks form a chain: usePayPeriodSteps holds the day,
 * usePayPeriod finds the period around it, and usePayPeriodTimesheets loads the timesheets of that
 * period. A step to a neighbour changes the day, and the rest follows from it.
 */
import { useCallback, useEffect } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { dateOfDay } from '../../../core/dates/dateOfDay';
import { useKeepFresh } from '../../../core/rest/useKeepFresh';
import { useAppState } from '../../../core/session/AppContext';
import { useStoreSelector } from '../../../core/store/hooks';
import { useSwitches } from '../../../core/switches/useSwitches';
import { useCurrentLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useTimesheetFigures } from '../cards/useTimesheetFigures';
import type { PayPeriod } from '../state/payPeriodsSlice';
import { selectTimesheets } from '../state/timesheetsSlice';
import { usePayPeriod } from './usePayPeriod';
import { usePayPeriodSteps } from './usePayPeriodSteps';
import { usePayPeriodTimesheets } from './usePayPeriodTimesheets';

/**
 * Marks a period as loaded but empty; undefined would leave the view with its spinners.
 */
const NOTHING = { summary: {}, list: [] };

/** The pay period on screen with its timesheets, and the ways to its neighbours. */
export function usePayPeriodScreen(workerId?: string) {
  const memberId = useAppState().profile?.memberId;
  const hasPayGroups = useSwitches().isEnabled('EnablePayGroupTA');
  // Limits the way back: with 3, findStep goes as far as three periods before today's. Undefined
  // or 0 sets no limit.
  const { numberOfPayPeriodsToDisplay } = useCurrentLocationTAConfig();
  const figures = useTimesheetFigures(useStoreSelector(selectTimesheets));

  const { day, findStep, followToday } = usePayPeriodSteps();
  // The pay group is that of whoever has signed in, whoever's timesheets they look at.
  const payPeriod = usePayPeriod(day, hasPayGroups ? memberId : undefined);
  const { period, isReady } = payPeriod;
  const periodTimesheets = usePayPeriodTimesheets(payPeriod, workerId);
  const { timesheets } = periodTimesheets;
  useTellNotEmpty();

  const { reloadFailed } = figures;
  // The same condition lets usePayPeriodTimesheets load. Until it holds there is nothing to reload
  // but the period itself, and the timesheets follow once that is in the store.
  const isKnown = isReady && period.startDayOfTheYear !== undefined;
  const reloadFigures = isKnown ? periodTimesheets.reload : payPeriod.reload;
  // The figures' own reload starts without being awaited, so it runs beside the other one.
  const reload = useCallback(async () => {
    reloadFailed?.();
    await reloadFigures();
  }, [reloadFailed, reloadFigures]);
  useIntegrationEvent(INTEGRATION_EVENTS.timesheet.reload, reload);
  // When today's period has ended, followToday moves on and returns true, and the new day brings
  // its own load. Otherwise the timesheets on screen are refreshed.
  useKeepFresh(async () => followToday(period) || periodTimesheets.refresh());

  // Either the server knows no period around the day, or it knows one without timesheets.
  const isEmpty = payPeriod.isEmpty || timesheets?.meta.total === 0;
  return {
    period,
    title: formatPayPeriod(period),
    isPeriodLoading: payPeriod.isLoading,
    goToPrevious: findStep(-1, period, numberOfPayPeriodsToDisplay),
    goToNext: findStep(1, period),
    figures,
    /** Absent until all is there that the figures depend on. */
    timesheets: figures.isLoading ? undefined : isEmpty ? NOTHING : timesheets,
    hasFailed: payPeriod.hasFailed || periodTimesheets.hasFailed,
    reload,
  };
}

/** Jan 6, 2025 – Jan 19, 2025. */
function formatPayPeriod({ startYear, startDayOfTheYear, endYear, endDayOfTheYear }: PayPeriod) {
  // A missing date drops out together with the dash, so a period that is still unknown has an
  // empty title.
  return [formatPayPeriodDate(startYear, startDayOfTheYear), formatPayPeriodDate(endYear, endDayOfTheYear)]
    .filter(Boolean)
    .join(' – ');
}

const formatPayPeriodDate = (year = 0, dayOfTheYear?: number) =>
  dayOfTheYear ? dateOfDay(year, dayOfTheYear).format('lll') : '';

/** Tells the app that there are timesheets: when the screen opens, and when some follow after an empty period. */
function useTellNotEmpty() {
  // Only a total of 0 counts as empty. While the store still has null, the event goes out on
  // opening, and again only when the total leaves 0.
  const isEmpty = useStoreSelector((state) => selectTimesheets(state).meta.total === 0);
  useEffect(() => {
    if (!isEmpty) dispatchIntegrationEvent(INTEGRATION_EVENTS.timesheet.isNotEmpty);
  }, [isEmpty]);
}
