/*
 * Makes the REST calls for finding recipients and for loading people by their ids. Searches and
 * group lists turn the server's records into RecipientOption, so that people and groups can stand
 * in one list. Loading by id is gathered instead: calls made before a zero timer fires share one
 * request per ApiClient, and each caller takes its own people out of the common answer.
 */
import type { ApiClient } from '../../../core/rest/ApiClient';
import { readRecords } from '../../../core/rest/readRecords';
import { formatName } from '../../../ui/people/formatName';
import type { ChatParticipant } from '../state/participantsState';

/**
 * The set goes on filling until the request is built. The promise is shared, so a failed request
 * fails for everybody who joined.
 */
interface Batch {
  ids: Set<string>;
  answer: Promise<ChatParticipant[]>;
}

/**
 * Holds a batch only while it can still be joined. Keyed by client, so that calls of different
 * clients are never mixed.
 */
const batches = new WeakMap<ApiClient, Batch>();

/** The people with these member ids. Calls of one moment go as one: a list shows twenty conversations together. */
export async function loadRecipients(api: ApiClient, ids: string[]): Promise<ChatParticipant[]> {
  const batch = batches.get(api) ?? startBatch(api);
  // Must happen before the await, while the batch is still open. Calls for a, b and for b, c send
  // a, b, c once; the filter below then gives the first caller a, b and the second b, c. An id
  // that the server doesn't know is simply absent.
  for (const id of ids) batch.ids.add(id);
  const people = await batch.answer;
  return people.filter(({ id }) => ids.includes(id));
}

function startBatch(api: ApiClient): Batch {
  const ids = new Set<string>();
  const answer = new Promise((resolve) => setTimeout(resolve)).then(async () => {
    // Closes the batch before its ids are read. A call that comes during the request starts a new
    // one; if it joined this one, its ids would never be sent.
    batches.delete(api);
    const body = { level: 'Enterprise', ids: [...ids] };
    const { individuals } = await api.post<{ individuals?: ChatParticipant[] | null }>(
      'v1.1/messaging/recipients',
      body,
    );
    // An empty list is a valid answer, but a missing one is an error, so that it isn't taken for a
    // conversation without people.
    if (!individuals) throw new Error('The answer holds no people');
    return readRecords(individuals).filter(({ id }) => id);
  });
  const batch = { ids, answer };
  batches.set(api, batch);
  return batch;
}

export type RecipientOptionType = 'dynamicGroup' | 'participant';

/** One entry of the picker. */
export interface RecipientOption {
  id?: string;
  displayName?: string;
  name?: string;
  pictureUrl?: string | null;
  /** What somebody works as, and where. */
  role?: string | null;
  homeLocation?: { displayName?: string } | null;
  /** Groups of roles are called dynamic, too. */
  optionType: RecipientOptionType;
}

interface Page<Item> {
  records?: Item[];
  _metadata?: { total?: number };
}

type GroupRecord = Omit<RecipientOption, 'optionType'>;

const SEARCH = { page: 0, size: 20 };
const GROUPS_PAGE_SIZE = 1000;

export async function searchRecipientPeople(api: ApiClient, search: string): Promise<RecipientOption[]> {
  const { records } = await api.get<Page<ChatParticipant>>('v1.1/messaging/users/search', {
    search: search.trim(),
    ...SEARCH,
  });
  // What isn't picked out by name here ends up in names, from which formatName builds the shown
  // name.
  return readRecords(records).map(({ id, pictureUrl = null, role, homeLocation, ...names }) => ({
    id,
    displayName: formatName(names),
    pictureUrl,
    role,
    homeLocation,
    optionType: 'participant',
  }));
}

export async function searchRecipientGroups(api: ApiClient, search: string): Promise<RecipientOption[]> {
  const { records } = await api.get<Page<GroupRecord>>('v1.1/messaging/recipients/groups', {
    search: search.trim(),
    ...SEARCH,
  });
  // These options carry no id, so they can be told apart by their names alone.
  return readRecords(records).map(({ displayName, pictureUrl }) => ({
    displayName,
    pictureUrl,
    optionType: 'dynamicGroup',
  }));
}

/** A page of the groups of roles, and how many pages come after the first. */
export async function loadRoleGroups(api: ApiClient, page: number) {
  const query = { page, size: GROUPS_PAGE_SIZE };
  const { records, _metadata } = await api.get<Page<GroupRecord>>('v1.1/messaging/recipients/groups', query);
  // Also the index of the last page, as pages count from 0: a total of 2500 gives 2, for the pages
  // 0, 1 and 2. Without a total there is just the first page.
  const morePages = Math.floor((_metadata?.total ?? 0) / GROUPS_PAGE_SIZE);
  return { groups: readRecords(records).map(readGroup), morePages };
}

/** Loads the older kind of groups, which only announcements can be sent to. */
export async function loadDynamicGroups(api: ApiClient) {
  const query = { type: 'Announcement' };
  const answer = await api.get<Page<GroupRecord> | GroupRecord[]>(
    'dynamicGroup/getDynamicUserGroupList',
    query,
  );
  // The server sends a page; its older form is a bare list.
  const records = Array.isArray(answer) ? answer : answer.records;
  return { groups: readRecords(records).map(readGroup), morePages: 0 };
}

const readGroup = ({ id = '', displayName, name, pictureUrl = null }: GroupRecord): RecipientOption => ({
  id,
  displayName: displayName || name,
  pictureUrl,
  optionType: 'dynamicGroup',
});

/** The member ids of a group. */
export async function resolveRecipientGroup(api: ApiClient, displayName: string, isRoleGroup: boolean) {
  // The group is named in one of the two lists, depending on its kind, and the other list is sent
  // empty.
  const group = [{ displayName }];
  const record = {
    dynamicUserGroups: isRoleGroup ? [] : group,
    roleGroupNames: isRoleGroup ? group : [],
  };
  const path = 'v1.1/messaging/recipients/groups/resolve';
  const { records } = await api.put<{ records?: (string | null)[] | null }>(path, { record });
  // Only a missing list is an error. Null is taken as a group without members, and null entries
  // within a list are dropped.
  if (records === undefined) throw new Error('The answer holds no members');
  return (records ?? []).filter((id) => id !== null);
}
