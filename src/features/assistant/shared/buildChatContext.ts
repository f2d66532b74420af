/*
 * Flattens the app state into the record that describes a conversation's setting; whatever is
 * missing becomes an empty string.
 */
import { formatIsoDate } from '../../../core/dates/formatDates';
import type { AppState } from '../../../core/session/sessionRecords';
import { i18n } from '../../../i18n/i18n';

export type ChatContext = ReturnType<typeof buildChatContext>;

/** Who talks to the assistant about what, where and in which language. A session begins with it. */
export function buildChatContext({ enterpriseData, profile, business }: Partial<AppState>, topic: string) {
  // Goes out under two names, location and homeLocation.
  const location = business?.displayName ?? '';
  // Empty name parts are dropped before joining, so a first name alone gets no trailing space.
  return {
    topic,
    enterprise: enterpriseData?.displayName ?? '',
    userName: [profile?.firstName, profile?.lastName].filter(Boolean).join(' '),
    jobTitle: profile?.jobTitle ?? '',
    location,
    city: business?.city ?? '',
    state: business?.state ?? '',
    country: business?.country ?? '',
    homeLocation: location,
    date: formatIsoDate(new Date()),
    requestLanguage: i18n.language,
    responseLanguage: i18n.language,
    returnAudioTranscription: true,
  };
}
