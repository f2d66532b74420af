import { accountRecords } from '../features/account/records';
import { assistantRecords } from '../features/assistant/records';
import { createClockinRecords } from '../features/clockin/records';
import { createFeedRecords } from '../features/feed/records';
import { loginRecords } from '../features/login/records';
import { createMessengerRecords } from '../features/messenger/records';
import { performanceRecords } from '../features/performance/records';
import { timeOffRecords } from '../features/timeOff/records';
import { timesheetRecords } from '../features/timesheet/records';
import { enterprise, locations, workRoles } from './company';
import { people } from './people';

/** A fresh copy of everything that the stand-in API knows. Its handlers read and change it. */
export function createRecords() {
  // The deep copy keeps changes made by handlers out of the module constants, so the next call
  // starts from the same data. It throws on functions, so records must be plain data. References
  // shared within the object stay shared in the copy: people who were given the same permission
  // list still have one list together.
  return structuredClone({
    enterprise,
    locations,
    workRoles,
    people,
    switches,
    messaging,
    ...accountRecords,
    ...assistantRecords,
    ...createClockinRecords(),
    ...createFeedRecords(),
    ...loginRecords,
    ...createMessengerRecords(),
    ...performanceRecords,
    ...timeOffRecords,
    ...timesheetRecords,
  });
}

/**
 * Derived from the function, so a new record needs no type of its own here.
 */
export type Records = ReturnType<typeof createRecords>;

/**
 * An entry for "Location" names its location in `value`; those for "Business" have none.
 */
const switches = {
  toggles: [{ name: 'ScheduleShowFullNames', enabled: true }],
  switches: [
    { name: 'EnableTimeOffCashOutTA', resource: 'Business', enabled: true },
    { name: 'EnableTimeOffGroupOP', resource: 'Location', value: 'loc-rhein', enabled: true },
    { name: 'EnableEmployeeBubble', resource: 'Business', enabled: true },
    { name: 'EnableMultiengagementV2ELM', resource: 'Business', enabled: true },
    { name: 'EnableHourMinutesDisplayForTA', resource: 'Location', value: 'loc-rhein', enabled: true },
  ],
};

/**
 * The cast gives the empty list an element type, so that texts can be added to it later.
 */
const messaging = {
  preferences: {
    restrictedCommModules: [] as string[],
    employeeOptInEnabled: true,
    workHoursDeterminer: 'Time Clock',
    chatEnabled: true,
    announcementsEnabled: true,
    areAnnouncementsCoPilotEnabled: true,
    isAnnouncementTranslationEnabled: true,
    moderationEnabled: true,
    isNewsFeedCommentEnabled: true,
    isNewsFeedReactionEnabled: true,
    isNewsFeedCoPilotEnabled: true,
    isNewsTranslationEnabled: true,
    roleGroupsEnabled: true,
  },
  clockStatus: { isOnClock: false, unrestricted: false },
  consent: { valid: false },
};
