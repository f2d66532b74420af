import { buildQuery } from '../../../core/rest/buildQuery';
import type { Session } from '../../../core/session/createSession';
import { whenKnown } from '../../../core/session/whenKnown';
import { REPORT_HEADERS, reportCalls, type WidgetScreen } from './reportCalls';

/**
 * Asks for the figures of a widget as soon as the week of its business is known. The console may have them already. The
 * widget needs the date library in any case, and `Intl` takes a phone longer to start than that.
 */
export async function askForReport(screen: WidgetScreen, session: Session) {
  if (session.getState().themeName === 'console') return;
  const { moment } = await import('../../../core/dates/moment');
  // Until its record has come, only its name is known.
  const business = await whenKnown(session, ({ business }) => (business?.timeZone ? business : undefined));
  const { timeZone = '', firstDayOfWeek = 1 } = business;
  const today = moment.tz(timeZone).startOf('day');
  const startOfWeek = today.subtract((today.day() - firstDayOfWeek + 8) % 7, 'days');
  const nextWeek = startOfWeek.clone().add(7, 'days');
  const { endpoint, queryParams } = reportCalls[screen](startOfWeek.toISOString(), nextWeek.toISOString());
  const query = buildQuery({ forceRefresh: false, ...queryParams });
  await session.askEarly(`${endpoint}?${query}`, REPORT_HEADERS);
}
