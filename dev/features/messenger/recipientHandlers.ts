/*
 * Answers lookups of message recipients from the people records: persons by id or by name, groups
 * by name, and the member ids behind chosen groups. The groups are worked out once, when the
 * handlers are made, and the three group steps share them.
 */
import { HttpResponse } from 'msw';
import { answerPage, type HandlerSet, rest } from '../../api/rest';
import { describeUser } from '../../records/people';
import { listGroups } from './recipientGroups';

/** Who can be written to: people, and groups of them by their role. */
export const recipientHandlers: HandlerSet = ({ people }) => {
  const groups = listGroups(people);
  // Leaves out `ids`, so a group search doesn't tell who belongs to a group; the resolve request
  // does.
  const describeGroup = ({ displayName, pictureUrl }: (typeof groups)[number]) => ({
    displayName,
    pictureUrl,
  });

  return [
    rest.post<{ ids: string[] }>('v1.1/messaging/recipients', async ({ request }) => {
      const { ids } = await request.json();
      // The answer follows the order of the records, not of the ids asked for, and unknown ids are
      // dropped without an error.
      const found = people.filter(({ memberId }) => ids.includes(memberId));
      return HttpResponse.json({ individuals: found.map(describeUser) });
    }),
    rest.get('v1.1/messaging/users/search', ({ request }) => {
      const search = readSearch(request);
      const found = people.filter(({ firstName, lastName }) =>
        `${firstName} ${lastName}`.toLowerCase().includes(search),
      );
      return answerPage(found, request, describeUser);
    }),
    rest.get('v1.1/messaging/recipients/groups', ({ request }) => {
      const found = groups.filter(({ displayName }) =>
        displayName.toLowerCase().includes(readSearch(request)),
      );
      return answerPage(found, request, describeGroup);
    }),
    rest.put<{ record: { roleGroupNames: { displayName: string }[] } }>(
      'v1.1/messaging/recipients/groups/resolve',
      async ({ request }) => {
        const { record } = await request.json();
        const names = record.roleGroupNames.map(({ displayName }) => displayName);
        // Groups are matched by their exact display name. Unknown names add nothing, and "Night
        // shift" resolves to an empty list.
        const chosen = groups.filter(({ displayName }) => names.includes(displayName));
        return HttpResponse.json({ records: [...new Set(chosen.flatMap(({ ids }) => ids))] });
      },
    ),
  ];
};

/**
 * Lower-cased here, so callers must lower-case the text they compare it with.
 */
const readSearch = (request: Request) => new URL(request.url).searchParams.get('search')?.toLowerCase() ?? '';
