import type { Home } from '../rest/apiBase';
import type { SwitchEntities } from '../switches/switchRecords';
import type { IdpType } from '../vocabulary/IdpType';
import type { ProductArea } from '../vocabulary/ProductArea';

/**
 * Where the screen is shown: "mobile" unless the host says otherwise. On the console, screens do themselves what the
 * app does on a phone.
 */
export type ThemeName = 'default' | 'mobile' | 'console' | 'kiosk';

/**
 * What the host sets before it calls a render function. Everything is optional. A host may set more than is
 * named here: the further fields go into the app state as they are.
 */
export interface HostOptions {
  /** A language, with or without a country: "de", "en_GB". */
  locale?: string;
  /** For English only: other languages know which clock they use. */
  use24h?: boolean;
  themeName?: ThemeName;
  /** Empties the store when the screen goes away. */
  nonPersistent?: boolean;
  onComponentDidMount?: () => void;
  /** Used instead of asking the server when `relyOnPassedSetup` is on. */
  switches?: SwitchEntities;
  /** Off, nobody asks the server for feature switches. */
  needsSwitches?: boolean;
  /** Off, nobody asks the server who has signed in. */
  needsProfileInfo?: boolean;
  /** Off for screens that go on when a session ends, since people sign in there. */
  needsSession?: boolean;
  /** Off for people who have no location yet. Wins over `needsBusinessInfo`, its older name. */
  requiresBusiness?: boolean;
  needsBusinessInfo?: boolean;
  /** Takes `switches` and `business` as they are passed, instead of loading them. */
  relyOnPassedSetup?: boolean;
  business?: Business;
  /** The newest one that the app knows: from `login:unmount`, and since then from `global:onApiCallEnd`. */
  sessionId?: string;
  /** The address of the API, unless that has named another one to whoever has signed in. */
  apiPath?: string;
  /** The location that screens are about. Without one, most of them can't be shown. */
  locationId?: string;
  enterpriseId?: string;
  /** Off, calls name neither the location nor the enterprise. */
  includeLocationHeaders?: boolean;
  appVersion?: string;
  /** Without it, the page makes one and keeps it. */
  deviceId?: string;
  /** Makes the screen read-only: calls that would change something fail. */
  disallowMutatingRequests?: boolean;
  disableAccountCreation?: boolean;
  isMultiEngagementEnabled?: boolean;
  /** `FrontlineComms` switches chat on. */
  featureToggles?: Record<string, boolean>;
  /**
   * The parts of the product that the enterprise has. Chat needs `FrontlineCommunications` among them, or its toggle. An app
   * that sets neither `productAreas` nor `featureToggles` leaves it to the server.
   */
  productAreas?: ProductArea[];
  /** The product's word for the level above the location. */
  upperfieldLabel?: string;
  /** Without it, screens show no maps. */
  googleMapKey?: string;
  /** Opens a card with more about a colleague at a tap on their picture. */
  isEmployeeCardEnabled?: boolean;
}

/** A location. `firstDayOfWeek` counts from 1 for Sunday. */
export interface Business {
  businessId: string;
  timeZone?: string;
  firstDayOfWeek?: number | null;
  lat?: number;
  lng?: number;
  name?: string;
  displayName?: string;
  parentName?: string;
  /** Pictures; the first one is shown. */
  photoUrl?: string[];
  /** When it closes, by the day of the week from 1 for Sunday. */
  hours?: { dayOfTheWeek: number; endMinutes: number }[];
  locationType?: string;
  locationGroupType?: string;
  currency?: { currencyCode: string; currencyLocale: string; currencySymbol: string };
  [field: string]: unknown;
}

/** One job of the signed-in person. */
export interface Employment {
  title?: string | null;
  /** Absent while the person is not signed in to this job. */
  sessionId?: string;
  enterpriseId?: string;
  businessId?: string;
  enterprise?: Enterprise;
  requiresOnboarding?: boolean;
  /** The parts of the product that the person is led through, one by one. */
  dynamicOnboardingList?: { name: string; requiresOnboarding?: boolean; onboarded?: boolean }[];
  isQellOnboardingEnabled?: boolean;
  /** What the employer has agreed on with the instant-pay partner. */
  qellWorkerApi?: {
    app?: { externalAppId?: string; webSiteUrl?: string };
    employeeId?: string;
    showQellToWorker?: boolean;
    isWorkerEnrolled?: boolean;
  };
  /** Where the enterprise signs its people in itself. */
  ssoConfig?: { loginURL?: string; consoleLoginURL?: string };
  [field: string]: unknown;
}

/** The personal profile, which belongs to the person and not to one employment. */
export interface TavrinProfile {
  tavrinProfileId?: string;
  /** The person has set it up; before, the employer keeps it. */
  isProfileEmployeeOwned?: boolean;
  firstName?: string;
  lastName?: string;
  nickName?: string;
  email?: string;
  emailVerificationStatus?: EmailVerificationStatus | null;
  /** Takes the place of `email` once it is confirmed. */
  newEmail?: string;
  phoneNumber?: string;
  phoneVerificationStatus?: PhoneVerificationStatus | null;
  newPhoneNumber?: string;
  newPhoneVerificationStatus?: PhoneVerificationStatus | null;
  address1?: string;
  address2?: string;
  city?: string;
  state?: string;
  zip?: string;
  country?: string;
  /** How the person signs in. */
  idpType?: IdpType;
  pictureUrl?: string;
  businessPictureUrl?: string;
  /** In the answer to a change: the server has sent a code, and the change counts once that is entered. */
  isOtpSent?: boolean;
  [field: string]: unknown;
}

export type EmailVerificationStatus =
  | 'None'
  /** The address of a new account. */
  | 'EmailPendingVerification'
  /** A changed address. */
  | 'ProfileEmailPendingVerification'
  | 'EmailVerified'
  | 'UsernameEmailVerified';

/** Where a profile has none, its number counts as pending. */
export type PhoneVerificationStatus = 'None' | 'PhonePendingVerification' | 'PhoneVerified';

export interface LoginResponse {
  user: {
    sessionId?: string;
    tavrinProfileApi?: TavrinProfile;
    userPermissions?: { permissionNames?: string[] };
    [field: string]: unknown;
  };
  worker?: Record<string, unknown>;
  enterprise?: Enterprise | null;
  userAccountQueryResponse?: { employments?: Employment[]; [field: string]: unknown };
  isTavrinTOSAccepted?: boolean;
  isNotificationCenterConsented?: boolean;
  acknowledgedTopics?: string[];
  [field: string]: unknown;
}

export interface Enterprise {
  enterpriseId?: string;
  name?: string;
  displayName?: string;
  logoUrl?: string;
  /** What the enterprise calls the product, and where it says more about it. */
  programName?: string;
  programUrl?: string;
  [field: string]: unknown;
}

/** The signed-in person as screens see them: user, worker and personal profile in one record. */
export interface Profile {
  memberId?: string;
  workerId?: string;
  jobTitle: string | null;
  permissionNames: string[];
  acknowledgedTopics: string[];
  isTavrinTOSAccepted?: boolean;
  isNotificationCenterConsented?: boolean;
  /** This field and the next ones come from the personal profile. */
  tavrinProfileId?: string;
  isProfileEmployeeOwned?: boolean;
  emailVerificationStatus?: EmailVerificationStatus | null;
  country?: string | null;
  tavrinProfileApi?: TavrinProfile;
  [field: string]: unknown;
}

/** The session and context of one rendered screen. It starts as the host options. */
export interface AppState
  extends Omit<
    HostOptions,
    'locale' | 'use24h' | 'nonPersistent' | 'onComponentDidMount' | 'switches' | 'needsSwitches'
  > {
  needsSession: boolean;
  needsProfileInfo: boolean;
  needsBusinessInfo: boolean;
  enterpriseData?: Enterprise;
  businessLoaded?: boolean;
  employments?: Employment[];
  profile?: Profile;
  /** Somebody is signing in at `apiPath`: no other screen knows of that address yet. */
  isApiPathTried?: boolean;
  /** The address where the person has signed in, if it isn't the host's. */
  home?: Home;
  /** A message covers the screen with the error view; false uncovers it again. */
  appError?: string | boolean;
  /** A call of the store has got no answer. The screen's notices say so; nothing covers it. */
  isOffline?: boolean;
}
