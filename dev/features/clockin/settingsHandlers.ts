/*
 * Answers read-only queries about a location: its clock-in rules, its work roles and the other
 * locations.
 */
import { HttpResponse } from 'msw';
import { type HandlerSet, rest } from '../../api/rest';

/** What clock-in and timesheets ask about locations. */
export const settingsHandlers: HandlerSet = ({ locations, taConfigs, workRoles }) => [
  rest.get('v2/ta/config/', ({ request }) => {
    // A missing or unknown id finds no rules and leads to an empty list, not to an error.
    const config = taConfigs[new URL(request.url).searchParams.get('businessId') ?? ''];
    return HttpResponse.json({ records: config ? [config] : [] });
  }),
  rest.get('ta/config/workerRoles', ({ request }) => {
    // Rheinufer has no shift leads.
    const isRheinufer = new URL(request.url).searchParams.get('businessId') === 'loc-rhein';
    // Elsewhere the whole list passes, also when no business is given.
    const records = workRoles.filter(({ name }) => !isRheinufer || name !== 'ShiftLead');
    return HttpResponse.json({ records });
  }),
  rest.get('business/:id/nearByLocations', ({ params }) =>
    HttpResponse.json({ records: locations.filter(({ businessId }) => businessId !== params.id) }),
  ),
];
