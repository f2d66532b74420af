import type { Employment, TavrinProfile } from '../../src/core/session/sessionRecords';
import { enterprise, locations } from './company';

export interface Person {
  workerId: string;
  memberId: string;
  firstName: string;
  lastName: string;
  title: string;
  email: string;
  userName: string;
  password: string;
  pictureUrl: string;
  businessId: string;
  permissionNames: string[];
  /** The session that this person's phone has, and a sign-in gives out. */
  sessionId: string;
  account: 'active' | 'locked' | 'passwordExpired' | 'newDevice' | 'termsNotAccepted' | 'emailUnconfirmed';
  /** The topics of the assistant whose terms this person has agreed to. */
  acknowledgedTopics: string[];
  /** Has clocked out where that closes feed, chat and announcements: for good, or until they agree to read on. */
  offTheClock?: 'asked' | 'locked';
  /** Has a profile and no job yet. */
  isWithoutEmployer?: boolean;
  /** At other companies. */
  otherJobs?: Employment[];
  /** The provider that this person signs in through. */
  idpType?: 'Google' | 'Apple';
  /** What this person has changed in the personal profile. */
  profile?: TavrinProfile;
  /** What a new worker is led through. */
  onboarding?: Employment['dynamicOnboardingList'];
  /** Whether this person wants to be notified. Most have said so long ago. */
  isNotificationConsented?: boolean;
}

const workerPermissions = [
  'view.announcements',
  'receive.messages',
  'send.messages',
  'react.post',
  'send.post.comment',
];
const managerPermissions = [
  ...workerPermissions,
  ...['send.post', 'send.hq.newsfeed', 'send.announcements', 'create.poll', 'view.poll.results'],
  ...[
    'editOther.clockin',
    'override.off.clock.controls',
    'view.timesheet.history',
    'manage.my.time.off',
    'copilot.ask',
  ],
];

/** The first one is the manager, the second the worker that the development pages sign in. */
export const people = [
  person(1, 'Dana', 'Whitfield', 'Store manager', { permissionNames: managerPermissions }),
  person(2, 'Luis', 'Ortega', 'Baker'),
  person(3, 'Priya', 'Raman', 'Shift lead', { permissionNames: managerPermissions }),
  person(4, 'Jonas', 'Keller', 'Barista', { businessId: 'loc-rhein', account: 'newDevice' }),
  person(5, 'Noa', 'Levi', 'Counter', {
    businessId: 'loc-sunset',
    idpType: 'Google',
    otherJobs: twoOtherJobs(),
  }),
  person(6, 'Sam', 'Lockhart', 'Counter', { account: 'locked' }),
  person(7, 'Eve', 'Oldham', 'Baker', { account: 'passwordExpired' }),
  person(8, 'Theo', 'Newman', 'Counter', {
    account: 'termsNotAccepted',
    onboarding: [
      { name: 'Schedule', onboarded: true },
      { name: 'TimeAttendance', requiresOnboarding: true },
      { name: 'RereruzIda', requiresOnboarding: true },
      { name: 'NotificationPreferences', requiresOnboarding: true },
    ],
    isNotificationConsented: false,
  }),
  person(9, 'Ada', 'Marsh', 'Barista', { offTheClock: 'asked' }),
  person(0, 'Ben', 'Stone', 'Barista', { offTheClock: 'locked' }),
];

export function person(
  number: number,
  firstName: string,
  lastName: string,
  title: string,
  more: Partial<Person> = {},
): Person {
  const userName = firstName.toLowerCase();
  return {
    workerId: `worker-${number}`,
    memberId: `member-${number}`,
    firstName,
    lastName,
    title,
    email: `${userName}@harborlane.example`,
    userName,
    password: 'croissant',
    pictureUrl: `/tavrin/media/${userName}.svg`,
    businessId: 'loc-pier',
    permissionNames: workerPermissions,
    sessionId: `${number}`.repeat(32),
    account: 'active',
    acknowledgedTopics: [],
    ...more,
  };
}

/** Jobs at two other employers: at one the person is signed in already, the other has a sign-in of its own. */
function twoOtherJobs(): Employment[] {
  const ssoConfig = {
    loginURL: 'https://lighthouse.example/mobile-sso',
    consoleLoginURL: 'https://lighthouse.example/sso',
  };
  return [
    {
      sessionId: 'noa-at-the-mill',
      enterpriseId: 'ent-mill',
      businessId: 'loc-mill',
      enterprise: { enterpriseId: 'ent-mill', name: 'mill', displayName: 'Old Mill Coffee' },
    },
    {
      enterpriseId: 'ent-lighthouse',
      businessId: 'loc-lighthouse',
      enterprise: { enterpriseId: 'ent-lighthouse', name: 'lighthouse', displayName: 'Lighthouse Hotels' },
      ssoConfig,
    },
  ];
}

/** The person as others see them: the sender of a post, somebody mentioned, a recipient. */
export function describeUser({
  memberId,
  workerId,
  firstName,
  lastName,
  title,
  pictureUrl,
  businessId,
}: Person) {
  return {
    id: memberId,
    workerId,
    firstName,
    lastName,
    displayName: `${firstName} ${lastName}`,
    role: title,
    pictureUrl,
    homeLocation: { displayName: findLocation(businessId)?.displayName },
  };
}

export type User = ReturnType<typeof describeUser>;

function findLocation(id: string) {
  return locations.find(({ businessId }) => businessId === id);
}

/** What a sign-in and a re-login answer for this person. */
export function describeLogin(person: Person) {
  const { firstName, lastName, email, pictureUrl, title, sessionId, workerId, memberId, businessId } = person;
  const { enterpriseId } = enterprise;
  return {
    user: {
      sessionId,
      memberId,
      userName: person.userName,
      userPermissions: { permissionNames: person.permissionNames },
      tavrinProfileApi: {
        tavrinProfileId: `profile-${memberId}`,
        isProfileEmployeeOwned: true,
        firstName,
        lastName,
        email,
        phoneNumber: '+1 617 555 0100',
        phoneVerificationStatus: 'PhoneVerified',
        emailVerificationStatus:
          person.account === 'emailUnconfirmed' ? 'EmailPendingVerification' : 'EmailVerified',
        pictureUrl,
        country: findLocation(businessId)?.country,
        idpType: person.idpType,
        ...person.profile,
      },
    },
    worker: { workerId, memberId, firstName, lastName, homeLocation: businessId },
    enterprise,
    userAccountQueryResponse: {
      employments: person.isWithoutEmployer
        ? []
        : [
            {
              ...{ sessionId, enterpriseId, businessId, title, enterprise },
              dynamicOnboardingList: person.onboarding,
              qellWorkerApi: {
                employeeId: `HL-${workerId.slice(7)}`,
                app: { externalAppId: 'instant-pay-app', webSiteUrl: 'https://instant-pay.example/' },
              },
            },
            ...(person.otherJobs ?? []),
          ],
    },
    isTavrinTOSAccepted: person.account !== 'termsNotAccepted',
    isNotificationCenterConsented: person.isNotificationConsented ?? true,
    acknowledgedTopics: person.acknowledgedTopics,
  };
}
