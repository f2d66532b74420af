import { findWeek } from '../../../core/dates/findWeek';
import { buildQuery } from '../../../core/rest/buildQuery';
import type { Session } from '../../../core/session/createSession';
import { whenKnown } from '../../../core/session/whenKnown';
import { REPORT_HEADERS, reportCalls, type WidgetScreen } from './reportCalls';

/** Asks for the figures of a widget as soon as the week of its business is known. The console may have them already. */
export async function askForReport(screen: WidgetScreen, session: Session) {
  if (session.getState().themeName === 'console') return;
  // Until its record has come, only its name is known.
  const business = await whenKnown(session, ({ business }) => (business?.timeZone ? business : undefined));
  const { endpoint, queryParams } = reportCalls[screen](...findWeek(business));
  const query = buildQuery({ forceRefresh: false, ...queryParams });
  await session.askEarly(`${endpoint}?${query}`, REPORT_HEADERS);
}
