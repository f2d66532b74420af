import { enterprise, locations, workRoles } from './company';
import { dayClocks } from './dayClocks';
import { people } from './people';
import { createPosts } from './posts';
import { reports } from './reports';
import { security } from './security';

/** A fresh copy of everything that the stand-in API knows. Its handlers read and change it. */
export function createRecords() {
  return structuredClone({
    enterprise,
    locations,
    workRoles,
    people,
    captcha,
    security,
    dayClocks,
    switches,
    messaging,
    posts: createPosts(),
    reports,
  });
}

export type Records = ReturnType<typeof createRecords>;

const captcha = { siteKey: 'stand-in-site-key', isCaptchaEnabled: true };

const switches = {
  toggles: [{ name: 'ScheduleShowFullNames', enabled: true }],
  switches: [
    { name: 'EnableEmployeeBubble', resource: 'Business', enabled: true },
    { name: 'EnableHourMinutesDisplayForTA', resource: 'Location', value: 'loc-rhein', enabled: true },
  ],
};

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
