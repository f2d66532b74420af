/*
 * Answers the employee card call with one fixed set of fields for whoever is found in people, and
 * a 404 for anyone else. Only the job title differs from person to person. Availability and badges
 * hold their data as JSON text inside the value, so a reader has to parse them a second time.
 */
import { HttpResponse } from 'msw';
import type { EmployeeCardField } from '../../../src/features/workerCard/api/employeeCardApi';
import { type HandlerSet, refuse, rest } from '../../api/rest';

const badge = (name: string, displayName: string, hexColorCode: string, unicode: string) => ({
  name,
  displayName,
  hexColorCode,
  unicode,
});

/**
 * Only the food badge has a description and an end date, so both kinds are there to be drawn.
 */
const BADGES = [
  {
    ...badge('food', 'Food safety', '#2AC769', '♥'),
    description: 'Knows how to keep food safe.',
    endYear: 2030,
    endDayOfYear: 1,
  },
  badge('keys', 'Key holder', '#F2A33A', '★'),
  badge('first-aid', 'First aid', '#C0392B', '✚'),
  badge('trainer', 'Trainer', '#3A9BF2', '✎'),
  badge('early', 'Early bird', '#9C6ADE', '☀'),
  badge('latte', 'Latte art', '#6B4F3A', '☕'),
];

/**
 * Minutes since midnight: 6:00 to 14:00, which lies inside the available time of 5:00 to 18:00
 * below.
 */
const shift = { shiftId: 'early', startMin: 360, endMin: 840, role: 'Baker' };
const slot = { startMinutes: 300, endMinutes: 1080, type: 'Available' };

/** Everybody works early each day, and has the same badges. */
const FIELDS: EmployeeCardField[] = [
  {
    name: 'availability',
    label: 'Availability today',
    type: 'availability',
    value: JSON.stringify({
      availability: { slot: [1, 2, 3, 4, 5, 6, 7].map((dayOfTheWeek) => ({ ...slot, dayOfTheWeek })) },
      shifts: Array.from({ length: 7 }, () => [shift]),
    }),
  },
  { name: 'badges', label: 'Badges', type: 'badge', value: JSON.stringify(BADGES) },
  { name: 'state', label: 'Engagement', type: 'engagementState', value: 'Active' },
  { name: 'languages', label: 'Languages', value: 'English\nSpanish', desc: 'As they have told us.' },
];

export const workerCardHandlers: HandlerSet[] = [
  ({ people }) => [
    rest.get('engagement/employeeCard', ({ request }) => {
      const workerId = new URL(request.url).searchParams.get('workerId');
      // Without a workerId this looks for null, finds nobody and ends in the 404.
      const person = people.find(({ memberId }) => memberId === workerId);
      if (!person) return refuse('WorkerNotFound', 404);
      return HttpResponse.json({ record: { jobTitle: person.title, customFields: FIELDS } });
    }),
  ],
];
