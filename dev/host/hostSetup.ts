import type { HostOptions } from '../../src/core/session/sessionRecords';
import { enterprise } from '../records/company';
import { people } from '../records/people';

/**
 * The host options that an address asks for. `session` names a person ("dana"; "none" signs nobody in),
 * `location` and `theme` are short for their options, and every other field is an option by its own name:
 *
 *   ?session=dana&location=loc-rhein&locale=de_DE&theme=console&requiresBusiness=false
 */
export function readHostOptions(address: URLSearchParams, page: string): HostOptions {
  const { session = SESSIONS[page] ?? 'luis', location, theme, ...more } = Object.fromEntries(address);
  const person = people.find(({ userName, sessionId }) => [userName, sessionId].includes(session));
  for (const key of ADDRESS_ONLY) delete more[key];
  return {
    locale: 'en',
    apiPath: '/tavrin/',
    appVersion: '1.0',
    ...(person
      ? { sessionId: person.sessionId, enterpriseId: enterprise.enterpriseId }
      : { requiresBusiness: false, isMultiEngagementEnabled: true }),
    ...(person && { locationId: location ?? person.businessId }),
    ...(theme && { themeName: theme as HostOptions['themeName'] }),
    ...Object.fromEntries(Object.entries(more).map(([name, value]) => [name, readValue(value)])),
  };
}

/** Who shows a page best, where that isn't Luis. */
const SESSIONS: Record<string, string> = {
  login: 'none',
  'my-work-profiles': 'noa',
  'terms-of-service-standalone': 'theo',
};

/** What else an address may say: the page, its call, the API's conditions, and whether the app answers events. */
const ADDRESS_ONLY = ['page', 'call', 'api', 'answers'];

/** `true`, `12` and `{"a":1}` mean what they say; everything else is a text. */
function readValue(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
