/*
 * Builds the announcements that the server starts with, and the empty form from which new ones are
 * made. An entry in createAnnouncements goes through announcement, which lays its own fields over
 * common example values, and those over the blank from createAnnouncement. Times are given as
 * minutes before now, so the examples keep their age whenever the list is built. The names, titles
 * and survey are shared constants of the module.
 */
import { describeUser, people, type User } from '../../records/people';

/** An announcement as the server keeps it. Readers are listed by member id, and each gets an own view of it. */
export interface StoredAnnouncement {
  objectId: string;
  sender: User;
  title: string;
  message: string;
  /** In UTC, which it doesn't say: "2026-03-01T09:30". */
  createdDate: string;
  /**
   * Null means that it is delivered right away. A date in the future keeps it from its recipients
   * until then.
   */
  deliveryDate: string | null;
  expiryDate: string | null;
  status: 'Published' | 'Scheduled';
  locale: string;
  attachments: object[];
  poll?: { pollId: string; questions: { questionId: string }[] };
  enableReactions: boolean;
  enableAcknowledgement: boolean;
  enableOffClock?: boolean;
  individualRecipients: object[];
  roleGroupNames: object[];
  dynamicUserGroups: object[];
  /** Everybody whom it was sent to. Who joins one of its groups later isn't among them. */
  recipientIds: string[];
  /**
   * These three lists hold member ids. Counts and the reader's own flags are derived from them
   * when an announcement is described.
   */
  likedBy: string[];
  acknowledgedBy: string[];
  readBy: string[];
}

/**
 * Goes by position: the first five people must stay in this order, or the examples get other
 * senders and readers.
 */
const [dana, luis, priya, jonas, noa] = people.map(describeUser) as [User, User, User, User, User];
/**
 * One array, used as recipients and readers of many examples. Pushing to it would change all of
 * these at once, so a changed list has to be a new array.
 */
const everybody = people.map(({ memberId }) => memberId);
/**
 * Ages are counted in minutes, so an hour is 60 and a day 1440. "3 * hours" is 180 minutes ago.
 */
const hours = 60;
const days = 24 * hours;

/** Newest first, and enough for two pages. */
export function createAnnouncements(): StoredAnnouncement[] {
  // Nothing here sorts, so the entries have to be written from the youngest to the oldest. Five
  // are written out and 24 generated, 29 in all. The generated ones are 4 to 27 days old. For
  // index 9 that gives announcement-15, sent by priya 13 days ago, with the second title and liked
  // by all but the first two people.
  return [
    announcement(1, dana, 0.4, 'Fire drill on Thursday at 10', {
      message: [
        '<p>When the alarm sounds, <strong>leave everything</strong> and walk to the pier gate.</p>',
        '<ul>\n<li>Ovens stay on, I switch them off.</li>\n<li>Take guests with you.</li>\n</ul>',
        '<p>The plan is attached, and more is on <a href="https://safety.example/drill" target="_blank" rel="noopener">safety.example/drill</a>.</p>\n',
      ].join('\n'),
      attachments: [
        {
          ...file('Pier gate.svg', 'image/svg', 84_000),
          content: 'The pier gate',
          downloadUrl: '/tavrin/media/gate.svg',
        },
        { ...file('Escape routes.pdf', 'application/pdf', 482_113), uploadSource: 'attachedFiles' },
        file('notes.txt', 'text/plain', 200),
      ],
      likedBy: [priya.id, noa.id],
      acknowledgedBy: [priya.id],
    }),
    announcement(2, dana, 3 * hours, 'How was the new oven?', {
      message: ' How was the new oven? What do you bake in it? How do you rate it? Anything else?',
      poll: OVEN_SURVEY,
    }),
    announcement(3, jonas, 1 * days, 'Sommerfest am Rheinufer', {
      message: '<p>Am 12. Juli feiern wir im Garten. Bringt gute Laune mit!</p>\n',
      locale: 'de_DE',
      enableOffClock: true,
      readBy: [luis.id],
    }),
    announcement(4, priya, 2 * days, 'Counter closes an hour earlier on Sunday', {
      enableReactions: false,
      enableAcknowledgement: false,
      readBy: [luis.id],
    }),
    announcement(5, dana, 3 * days, 'Holiday hours', {
      deliveryDate: timeAgo(-2 * days),
      status: 'Scheduled',
      individualRecipients: [luis, priya],
      recipientIds: [luis.id, priya.id],
    }),
    ...Array.from({ length: 24 }, (_, index) =>
      announcement(6 + index, [dana, priya][index % 2] ?? dana, (4 + index) * days, TITLES[index % 8] ?? '', {
        readBy: everybody,
        likedBy: everybody.slice(index % 7),
      }),
    ),
  ];
}

/**
 * Eight titles, taken in turn by the generated entries. A longer or shorter list needs the 8 in
 * "index % 8" changed with it.
 */
const TITLES = [
  'Delivery comes an hour later',
  'New aprons are in the back',
  'Please write the date on everything in the cold room',
  'Oat milk is back in stock',
  'The back door sticks',
  'We passed the health inspection',
  'Street festival on Sunday',
  'Feed the rye starter at 6 and at 18',
];

/**
 * Option ids count from 1 within their question, so "Croissants" becomes "oven-bakes-2".
 */
const options = (questionId: string, values: string[]) =>
  values.map((value, index) => ({ questionOptionId: `${questionId}-${index + 1}`, value }));

/**
 * The questions stand in another order than they are asked in: questionOrder counts, and "Anything
 * else?" comes first here but is number 4.
 */
export const OVEN_SURVEY = {
  pollId: 'poll-oven',
  anonymous: true,
  showResults: true,
  questions: [
    { questionId: 'oven-note', questionText: 'Anything else?', questionType: 'Text', questionOrder: 4 },
    {
      questionId: 'oven-heat',
      questionText: 'How does it heat?',
      questionType: 'SingleChoice',
      questionOrder: 1,
      options: options('oven-heat', ['Evenly', 'Too hot at the back', 'I have not used it']),
    },
    {
      questionId: 'oven-bakes',
      questionText: 'What do you bake in it?',
      questionType: 'MultipleChoice',
      questionOrder: 2,
      options: options('oven-bakes', ['Rye', 'Croissants', 'Pizza']),
    },
    {
      questionId: 'oven-stars',
      questionText: 'How do you rate it?',
      questionType: 'StarRating',
      questionOrder: 3,
    },
  ],
};

function announcement(
  number: number,
  sender: User,
  minutesAgo: number,
  title: string,
  fields: Partial<StoredAnnouncement>,
): StoredAnnouncement {
  // The order of the spreads decides: fields comes last, so one entry can switch reactions off or
  // narrow the recipients. individualRecipients and recipientIds aren't derived from each other
  // here, so an entry that changes one has to change both, as the scheduled one does.
  return {
    ...createAnnouncement(`announcement-${number}`, sender),
    title,
    message: `<p>${title}.</p>\n`,
    createdDate: timeAgo(minutesAgo),
    enableReactions: true,
    enableAcknowledgement: true,
    individualRecipients: people.map(describeUser),
    recipientIds: everybody,
    ...fields,
  };
}

/** What the server knows of a new one before it reads what was sent. */
export function createAnnouncement(objectId: string, sender: User): StoredAnnouncement {
  // The arrays are made anew in each call, so no two new announcements share a list.
  return {
    objectId,
    sender,
    title: '',
    message: '',
    createdDate: timeAgo(0),
    deliveryDate: null,
    expiryDate: null,
    status: 'Published',
    locale: 'en',
    attachments: [],
    enableReactions: false,
    enableAcknowledgement: false,
    individualRecipients: [],
    roleGroupNames: [],
    dynamicUserGroups: [],
    recipientIds: [],
    likedBy: [],
    acknowledgedBy: [],
    readBy: [],
  };
}

/**
 * The id comes from the name, so names must differ within an announcement. In the address the name
 * is encoded: "Escape routes.pdf" becomes "Escape%20routes.pdf".
 */
function file(name: string, mimeType: string, size: number) {
  return {
    objectId: `file-${name}`,
    name,
    size,
    mimeType,
    // As on old announcements: the type alone tells what it is.
    uploadSource: null,
    downloadUrl: `/tavrin/media/${encodeURIComponent(name)}`,
  };
}

function timeAgo(minutesAgo: number) {
  // Cuts off the seconds and the "Z": "2026-03-01T09:30:12.000Z" becomes "2026-03-01T09:30".
  // Whoever reads it must add the "Z" again. A negative number gives a time to come, as for the
  // scheduled announcement.
  return new Date(Date.now() - minutesAgo * 60_000).toISOString().slice(0, 16);
}
