/*
 * Turns the wanted actions into the buttons that a card may show. Each known action has a label, a
 * condition and a callback that hands the worker to the host through an integration event; nothing
 * is opened here. The conditions come from the product areas and permissions of the current user,
 * not of the worker on the card.
 */
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import type { Moment } from '../../../core/dates/moment';
import { useAppContext } from '../../../core/session/AppContext';
import { useHasProductArea } from '../../../core/switches/useHasProductArea';
import { EmployeeCardAction } from '../../../core/vocabulary/EmployeeCardAction';
import { ProductArea } from '../../../core/vocabulary/ProductArea';
import { useTexts } from '../../../i18n/useTexts';
import type { CardWorker } from '../api/employeeCardApi';
import type { CardAction, CardOptions } from '../shared/CardOptions';

const { openModal, viewTimesheet } = INTEGRATION_EVENTS.employeeCard;

const USUAL_ACTIONS = [EmployeeCardAction.ViewSchedule, EmployeeCardAction.ViewTimesheet];

/** What the host can open from a card for this user. */
export function useCardActions(
  worker: CardWorker,
  weekStart: Moment,
  wanted: CardOptions['actions'] = USUAL_ACTIONS,
): CardAction[] {
  const { t } = useTexts(['global', 'schedule']);
  const { hasPermission } = useAppContext();
  const hasProductArea = useHasProductArea();
  const hasSchedule = hasProductArea(ProductArea.Schedule);
  const hasTimesheets = hasProductArea(ProductArea.TimeAttendance);
  // An admin needs nothing else. Others need both permissions and at least one of the two product
  // areas.
  const maySeeTimeOff =
    ((hasSchedule || hasTimesheets) &&
      hasPermission('view.employee.time.off') &&
      hasPermission('view.tm.availability')) ||
    hasPermission('view.admin');
  // The Record type demands an entry for every action, so a new one doesn't compile until it is
  // described here.
  const known: Record<EmployeeCardAction, CardAction> = {
    [EmployeeCardAction.ViewProfile]: {
      label: t('schedule:view-profile'),
      enabled: true,
      action: () => dispatchIntegrationEvent(openModal, { worker, type: 'profile' }),
    },
    [EmployeeCardAction.ViewTimeOff]: {
      label: t('global:view-time-off'),
      enabled: maySeeTimeOff,
      action: () => dispatchIntegrationEvent(openModal, { worker, type: 'time-off' }),
    },
    [EmployeeCardAction.ViewSchedule]: {
      label: t('global:view-schedule'),
      enabled: hasSchedule,
      // The week goes out as the plain UTC instant, not shifted as for the card's query: a
      // midnight two hours ahead of UTC reads 22:00 of the day before.
      action: () =>
        dispatchIntegrationEvent(openModal, {
          worker,
          type: 'schedule',
          startOfWeek: weekStart.toISOString(),
        }),
    },
    [EmployeeCardAction.ViewTimesheet]: {
      label: t('global:view-timesheet'),
      enabled: hasTimesheets,
      action: () => dispatchIntegrationEvent(viewTimesheet, { worker, type: 'timesheet' }),
    },
  };
  // Names are looked up, ready-made actions pass through, and both must be enabled. The order
  // stays that of the wanted list: with the usual two and no schedule area, only the timesheet is
  // left.
  return wanted
    .map((action) => (typeof action === 'string' ? known[action] : action))
    .filter(({ enabled }) => enabled);
}
