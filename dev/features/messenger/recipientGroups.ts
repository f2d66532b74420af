import type { Person } from '../../records/people';

interface Recipients {
  individualRecipients: { id?: string }[];
  roleGroupNames: { displayName?: string }[];
}

/** People by their role, and a group without anybody. */
export function listGroups(people: Person[]) {
  const groups = [...new Set(people.map(({ title }) => title))].map((title) => ({
    displayName: `All: ${title}`,
    pictureUrl: null,
    ids: people.filter((person) => person.title === title).map(({ memberId }) => memberId),
  }));
  return [...groups, { displayName: 'Night shift', pictureUrl: null, ids: [] }];
}

/** The member ids of all that an announcement is for. */
export function findRecipientIds(people: Person[], { individualRecipients, roleGroupNames }: Recipients) {
  const names = roleGroupNames.map(({ displayName }) => displayName);
  const inGroups = listGroups(people).filter(({ displayName }) => names.includes(displayName));
  return [
    ...new Set([...individualRecipients.map(({ id = '' }) => id), ...inGroups.flatMap(({ ids }) => ids)]),
  ];
}
