/*
 * Describes the visitor and the account for the analytics service, from the app's state, the
 * current page and the browser. `useAnalytics` builds the records here and passes them to
 * `window.pendo`, first to initialize it and then whenever they change.
 */
import { getPlatform, Platform } from '../../../core/platform/platform';
import type { AppState } from '../../../core/session/sessionRecords';
import { getCurrentLanguage } from '../../../i18n/currentLanguage';

interface AnalyticsRecords {
  visitor: Record<string, unknown>;
  account: Record<string, unknown>;
}

/**
 * Just the parts that the records use, so that the caller can rebuild them only when one of these
 * changes.
 */
type VisitorContext = Pick<AppState, 'themeName' | 'profile' | 'business' | 'enterpriseData'>;

declare global {
  interface Window {
    /** The analytics service, once its script has run. */
    pendo?: Record<'initialize' | 'identify', (records: AnalyticsRecords) => void>;
  }
}

/** Without it there are no analytics, unless the host has brought them. */
export const ANALYTICS_SCRIPT_URL: string | undefined = import.meta.env.VITE_ANALYTICS_SCRIPT_URL;

const WIDGET_SOURCES: Record<Platform, string> = {
  [Platform.iOS]: 'TVE-IOS-WIDGET',
  [Platform.Android]: 'TVE-ANDROID-WIDGET',
  [Platform.Console]: 'CONSOLE-WIDGET',
};

/** Who is on which page, in the analytics service's words. */
export function describeVisitor(
  { themeName, profile, business, enterpriseData }: VisitorContext,
  screen: string,
): AnalyticsRecords {
  // The console theme wins over the platform. Without a profile or business their keys are absent,
  // not undefined. An admin whose job title is "Baker" has the role "Admin", anybody else "Baker".
  return {
    visitor: {
      server: location.host,
      source: themeName === 'console' ? 'console' : WIDGET_SOURCES[getPlatform()],
      language: getCurrentLanguage(),
      browserLanguage: navigator.language,
      screen,
      ...(profile && {
        id: profile.workerId,
        permissions: profile.permissionNames,
        country: profile.country,
        role: profile.isAdmin ? 'Admin' : profile.jobTitle,
      }),
      ...(business && { activeLocationId: business.businessId, timezone: business.timeZone }),
    },
    account: enterpriseData
      ? {
          id: enterpriseData.enterpriseId,
          name: enterpriseData.name,
          displayName: enterpriseData.displayName,
        }
      : {},
  };
}
