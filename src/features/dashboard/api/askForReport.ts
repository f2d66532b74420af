import { buildQuery } from '../../../core/rest/buildQuery';
import { askAsLastTime } from '../../../core/session/askAsLastTime';
import type { Session } from '../../../core/session/createSession';
import { findFirstWeekday } from '../../../core/session/findFirstWeekday';
import { whenKnown } from '../../../core/session/whenKnown';
import { REPORT_HEADERS, reportCalls, type WidgetScreen } from './reportCalls';

/** The moments between which a week of a location lies, as the server knows them. */
interface Week {
  locationId?: string;
  start: string;
  end: string;
}

/** Asks for the figures of a widget while its code is still on its way. The console may have them in its cache. */
export const askForReport = (screen: WidgetScreen) => async (session: Session) => {
  const { themeName, locationId } = session.getState();
  if (themeName === 'console') return;
  const findReport = (week: Week) => {
    if (week.locationId !== locationId || !isNow(week)) return [];
    const { endpoint, queryParams } = reportCalls[screen](week.start, week.end);
    return [`${endpoint}?${buildQuery({ forceRefresh: false, ...queryParams })}`];
  };
  const week = findWeek(session).then((bounds) => ({ locationId, ...bounds }));
  await askAsLastTime(session, 'lastReportWeek', week, findReport, REPORT_HEADERS);
};

const isNow = ({ start, end }: Week) => Date.parse(start) <= Date.now() && Date.now() < Date.parse(end);

/** Uses the date library, since the widget needs it in any case, and a phone takes longer to start `Intl`. */
async function findWeek(session: Session) {
  const { moment } = await import('../../../core/dates/moment');
  // Until the record of the business has come, only its name is known.
  const business = await whenKnown(session, ({ business }) => (business?.timeZone ? business : undefined));
  const today = moment.tz(business.timeZone ?? '').startOf('day');
  const start = today.subtract((today.day() - findFirstWeekday(business) + 7) % 7, 'days');
  return { start: start.toISOString(), end: start.clone().add(7, 'days').toISOString() };
}
