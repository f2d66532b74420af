import { isRefusal } from '../../../core/rest/createApiClient';

const unsettled = new Set<string>();

/**
 * Whether the profile with this address may have been created although nobody has heard so. An address that is refused as
 * taken is then most likely taken by its own person.
 */
export const mayBeCreated = (email = '') => unsettled.has(email);

/** Remembers the address when the server's answer gets lost. */
export async function noteLostAnswer<Answer>(email = '', answer: Promise<Answer>) {
  try {
    return await answer;
  } catch (error) {
    if (!isRefusal(error)) unsettled.add(email);
    throw error;
  }
}
