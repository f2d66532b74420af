import type { Records } from '../dev/records/records';

/** What a large bakery has at the end of a long year. Not everybody gets every post. */
export function fillRecords({ posts, timeOffRequests, people }: Records) {
  fill(posts, 600, (post, number) => ({ ...post, objectId: `post-${number}` }));
  fill(timeOffRequests, 400, (request, number) => ({ ...request, objectId: `request-${number}` }));
  fill(people, 300, (person, number) => ({
    ...person,
    workerId: `worker-${number}`,
    memberId: `member-${number}`,
  }));
}

function fill<Item>(list: Item[], count: number, copy: (item: Item, number: number) => Item) {
  const seeds = [...list];
  while (list.length < count) list.push(copy(seeds[list.length % seeds.length] as Item, list.length));
}
