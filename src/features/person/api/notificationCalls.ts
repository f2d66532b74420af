import type { ApiClient } from '../../../core/rest/ApiClient';
import { callPath } from '../../../core/rest/callPath';
import { readRecords } from '../../../core/rest/readRecords';
import { PERSONAL_HEADERS } from '../../../core/rest/sessionHeaders';
import type { NotificationSubscription } from '../state/notificationsCenterSlice';
import { getLegalDocuments } from './legalDocumentCalls';

interface Records<Item> {
  records?: Item[] | null;
}

/** `value` is what a subscription names as its `jobType`. */
type JobType = Pick<
  NotificationSubscription,
  'label' | 'isPushEnabled' | 'isEmailEnabled' | 'isSMSEnabled'
> & {
  value: string;
};

const UNSUBSCRIBED = {
  isPushNotificationSubscribed: false,
  isEmailSubscribed: false,
  isSmsSubscribed: false,
};

/** Every type of notification with what the worker has chosen for it. */
export async function getNotificationSubscriptions(
  api: ApiClient,
  workerId: string,
): Promise<NotificationSubscription[]> {
  const [subscriptions, jobTypes] = await Promise.all([
    api.get<Records<NotificationSubscription>>(callPath`communicationcenter/${workerId}`),
    api.get<Records<JobType>>('communicationcenter/jobtypes/', undefined, PERSONAL_HEADERS),
  ]);
  const chosen = readList(subscriptions);
  const types = readList(jobTypes).filter(({ value }) => value);
  return types.map((type) => ({
    ...UNSUBSCRIBED,
    jobType: type.value,
    ...chosen.find(({ jobType }) => jobType === type.value),
    ...type,
    // A type without a name for people shows the server's.
    label: type.label || type.value,
  }));
}

/** Fails when the answer has no list: every type would look switched off, and the next change would store that. */
function readList<Item extends object>({ records }: Records<Item>) {
  if (records === undefined) throw new Error('The answer holds no list');
  return readRecords(records);
}

export const saveNotificationSubscription = (
  api: ApiClient,
  subscription: NotificationSubscription & { workerId: string },
) => api.post('communicationcenter', subscription);

export async function getNotificationConsent(api: ApiClient, workerId: string) {
  const path = callPath`notificationConsent/${workerId}`;
  return (await api.get<{ consentAccepted?: boolean }>(path)).consentAccepted ?? false;
}

export const setNotificationConsent = (api: ApiClient, workerId: string, consentAccepted: boolean) =>
  api.put('notificationConsent', { consentAccepted, workerId });

/** What somebody agrees to who wants to be notified. `initial`: they have never agreed to anything. */
export async function getNotificationConsentDocument(api: ApiClient, initial: boolean) {
  const [consent] = await getLegalDocuments(api, initial, { type: 'NotificationCenterConsent' });
  return consent;
}
