/*
 * Plays the server of the time clock on the shared records. Punches that are posted land in the
 * caller's work day, from which the next request for the clocks reads them back. Validation checks
 * a position against the location's fence but stores nothing, so a client can ask before it
 * punches.
 */
import { HttpResponse } from 'msw';
import type { ClockRecord } from '../../../src/features/timekeeping/shared/clockRecords';
import { findCaller, type HandlerSet, rest } from '../../api/rest';

interface Position {
  clockInLocation: string;
  lat?: number;
  lng?: number;
}

/** The time clock: it keeps every punch that it gets, also the same one twice. */
export const clockInHandlers: HandlerSet = (records) => {
  // Undefined for an unknown id, so callers have to allow for that.
  const findLocation = (id: string) => records.locations.find(({ businessId }) => businessId === id);
  return [
    rest.get('ta/timesheets/clocks/me', ({ request }) => {
      const { workerId, firstName, pictureUrl, businessId } = findCaller(records, request);
      // Missing for a worker without shifts or punches so far; the fallbacks below then give empty
      // lists.
      const day = records.workDays[workerId];
      const worker = {
        workerId,
        firstName,
        profileUrl: pictureUrl,
        homeLocation: businessId,
        canClockInOther: day?.canClockInOther ?? false,
        addTips: true,
        assignableWorkerRoles: ['Baker', 'Counter'],
      };
      const shifts = (day?.shifts ?? []).map((shift) => ({ shift }));
      return HttpResponse.json({ record: { records: day?.records ?? [], shifts, worker, permissions: {} } });
    }),
    rest.post<{ records: ClockRecord[] }>('v3/clockin/records', async ({ request }) => {
      const { workerId } = findCaller(records, request);
      const { records: punches } = await request.json();
      // The added fields follow the spread, so they replace any that the client sent under the
      // same names. Each punch gets a new id, even if it is sent again.
      const stored = punches.map((punch) => ({
        ...punch,
        clockInRecordId: crypto.randomUUID(),
        originalClockTime: punch.clockTime,
        clockInTimezone: findLocation(punch.clockInLocation)?.timeZone,
        clockInLocationName: findLocation(punch.clockInLocation)?.displayName,
      }));
      // Creates the day at the first punch; an existing one keeps its shifts and earlier records.
      records.workDays[workerId] ??= { records: [], shifts: [] };
      records.workDays[workerId].records.push(...stored);
      return HttpResponse.json({ records: stored });
    }),
    rest.post<{ record: Position }>('clockin/validate', async ({ request }) => {
      // A missing coordinate counts as 0, so a request without a position is usually far from a
      // fenced location.
      const { clockInLocation, lat = 0, lng = 0 } = (await request.json()).record;
      const location = findLocation(clockInLocation);
      const isFenced = records.taConfigs[clockInLocation]?.enforceClockInsideGeofenceRadius;
      // The distance is in degrees, not metres: 0.006 off both ways gives about 0.0085 and passes,
      // 0.008 both ways gives about 0.0113 and fails. With a fence, an unknown location fails too;
      // without one, any position passes.
      const isNear = !isFenced || (location && Math.hypot(location.lat - lat, location.lng - lng) < 0.01);
      // A violation is reported in the body, with the same HTTP status as a success.
      return HttpResponse.json(isNear ? {} : { errorString: 'GeofencingViolation' });
    }),
    rest.post('ta/timesheets/assessViolations', () => HttpResponse.json({})),
    rest.post('clockin/rate', () => HttpResponse.json({})),

    rest.get('ta/timesheets/me/locations', ({ request }) => {
      // Without a search text this is empty, and since every name includes the empty text, all
      // locations are found.
      const search = new URL(request.url).searchParams.get('search')?.toLowerCase() ?? '';
      const found = records.locations.filter(({ displayName }) => displayName.toLowerCase().includes(search));
      return HttpResponse.json({ records: found });
    }),
  ];
};
