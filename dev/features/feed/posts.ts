/*
 * Builds the feed's sample posts, with every date counted back from the moment of the call, so
 * that scheduled and expired examples stay so on any day. createPosts goes through post, which
 * turns an age in minutes into a date and lets createPost fill in the defaults. Small helpers
 * shape comments, mentions and attachments in the same way. Each call makes new posts with their
 * own arrays, which keeps changes to one set out of the next.
 */
import { enterprise } from '../../records/company';
import { describeUser, people, type User } from '../../records/people';
import type { StoredPoll } from './pollHandlers';

export interface StoredComment {
  objectId: string;
  sender: User;
  text: string;
  locale: string;
  createdDate: string;
  reported?: boolean;
  withdrawn?: boolean;
}

/** A post as the server keeps it. Readers are listed by member id, and each gets an own view of the post. */
export interface StoredPost {
  objectId: string;
  sender: User;
  /**
   * The list filter compares this with the locationId header, unless the request asks for
   * aggregated posts.
   */
  businessId: string;
  createdDate: string;
  message: string;
  locale: string;
  title?: string;
  /**
   * The list filter doesn't look at this but at the two dates below, so a scheduled post needs a
   * delivery date in the future as well.
   */
  status: 'Published' | 'Scheduled';
  /**
   * Null and absent both mean that the post isn't held back. A value is UTC without a zone mark,
   * because the reading side appends the Z itself.
   */
  deliveryDate?: string | null;
  /**
   * Null and absent both mean that the post never expires.
   */
  expiryDate?: string | null;
  attachments: object[];
  metadata?: object;
  poll?: StoredPoll;
  /**
   * Kept apart from the message: the "mentioned only" list reads these ids and doesn't search the
   * markup for mentions.
   */
  mentionedUserIds: string[];
  enableComments: boolean;
  enableReactions: boolean;
  enableOffClock?: boolean;
  reported?: boolean;
  /**
   * A withdrawn post stays in the records but is left out of every list, whatever the request's
   * flags.
   */
  withdrawn?: boolean;
  likedBy: string[];
  seenBy: string[];
  readBy: string[];
  /**
   * Following is the default, so this lists those who opted out. An empty list means that
   * everybody follows the post.
   */
  mutedBy: string[];
  /**
   * The first entry is the one shown along with the post in a list, so the order matters.
   */
  comments: StoredComment[];
}

/**
 * The names depend on the order of the people records, and the cast hides a list that is too short
 * from the type checker. Reordering the people gives posts other authors.
 */
const [dana, luis, priya, jonas, noa, sam] = people.map(describeUser) as [User, User, User, User, User, User];
const everybody = people.map(({ memberId }) => memberId);
/**
 * Ages are written in minutes, so "3 * hours" is 180 and "2 * days" is 2880. A negative age lies
 * in the future.
 */
const minutes = 1;
const hours = 60;
const days = 24 * hours;

/** Newest first, and enough for two pages. */
export function createPosts(): StoredPost[] {
  // The holiday post gets a delivery date two days ahead, and the bake sale an expiry date thirty
  // days back. Both are cut to 16 characters, from "2026-03-01T09:30:00.000Z" to
  // "2026-03-01T09:30": with the Z left on, the reading side would append a second one and fail to
  // parse the date. Neither shows in a plain list, only in the scheduled or the expired one.
  return [
    post('new-oven', dana, 4 * minutes, {
      message:
        '<p>The new deck oven is <strong>ready</strong>. First bake is tomorrow at 4:30, and I would love two volunteers.</p>\n',
      attachments: [picture('Oven.svg', 'new-oven')],
    }),
    post('tip-change', priya, 50 * minutes, {
      title: 'Tips are paid out weekly from now on',
      message: [
        '<p>Many of you asked for it, so here it is: from this pay period on, card tips come every Friday and no longer with the monthly pay.</p>',
        '<p>What stays the same:</p>',
        '<ul>\n<li>Cash tips are shared at the end of each shift.</li>\n<li>Bakers get a fixed share.</li>\n<li>You enter cash tips when you clock out.</li>\n</ul>',
        '<p>What changes:</p>',
        '<ol>\n<li>Card tips are closed on Wednesday night.</li>\n<li>They are on your account on Friday morning.</li>\n<li>You see both in your timesheet.</li>\n</ol>',
        `<p>Questions? Ask ${mention(dana)} or me, at any time.</p>\n`,
      ].join('\n'),
      mentionedUserIds: [dana.id],
      likedBy: [luis.id, jonas.id, noa.id],
      seenBy: everybody.slice(1, 6),
      comments: [
        comment('tips-1', luis, 12 * minutes, '<p>Finally! Thank you.</p>\n'),
        comment('tips-2', noa, 30 * minutes, '<p>Does this count for Sunset Avenue as well?</p>\n'),
        comment('tips-3', priya, 28 * minutes, '<p>It does, for every location in the US.</p>\n'),
        comment('tips-4', sam, 45 * minutes, '<p>👏👏👏</p>\n'),
      ],
    }),
    post('summer-menu', dana, 3 * hours, {
      message: '<p>Summer menu, fresh from the photographer. Which one goes into the window?</p>\n',
      attachments: ['croissants', 'rye-loaf', 'lemon-tart', 'iced-coffee', 'berry-buns'].map((name) =>
        picture(`${name}.svg`, name),
      ),
      likedBy: [priya.id, noa.id],
      seenBy: everybody,
    }),
    post('flour-study', luis, 7 * hours, {
      message:
        '<p>Good read about slow fermentation: <a href="https://bread.example/slow" target="_blank" rel="noopener">bread.example/slow</a></p>\n',
      metadata: {
        title: 'Why slow dough tastes better',
        description: 'A miller and two bakers explain what happens in the bowl overnight.',
        domain: 'bread.example',
        image: '/tavrin/media/slow-dough.svg',
        imageAlt: 'A bowl of dough',
        url: 'https://bread.example/slow',
      },
      seenBy: [priya.id],
    }),
    post('allergens', priya, 1 * days, {
      title: 'Allergen sheets, spring edition',
      message: '<p>Please print these and replace the old ones at the counter.</p>\n',
      attachments: [
        file('Allergens.pdf', 'application/pdf', 482_113),
        file('Allergens in German, long name for the narrow label printer.pdf', 'application/pdf', 1_204_771),
      ],
      seenBy: [luis.id, noa.id],
      readBy: [luis.id],
    }),
    post('german-greeting', jonas, 2 * days, {
      message:
        '<p>Viele Grüße vom Rheinufer! Unser neuer Kaffeegarten ist offen, und die ersten Gäste sitzen schon in der Sonne.</p>\n',
      locale: 'de_DE',
      attachments: [video('Garden.mp4', 'garden')],
      comments: [comment('garden-1', dana, 2 * days, '<p>Looks wonderful from here.</p>\n')],
    }),
    post('hebrew-greeting', noa, 3 * days, {
      message: '<p>חג שמח לכולם! המאפייה סגורה ביום רביעי, ונפתח שוב ביום חמישי ב-7:00.</p>\n',
      locale: 'he_IL',
    }),
    post('party-poll', dana, 4 * days, {
      title: 'Where do we celebrate?',
      message: ' Where do we celebrate?',
      poll: {
        pollId: 'poll-party',
        anonymous: true,
        showResults: true,
        questions: [
          {
            questionId: 'party-where',
            questionText: 'Where do we celebrate?',
            questionType: 'SingleChoice',
            questionOrder: 1,
            options: ['At the pier', 'In the bakery', 'On a boat'].map((value, index) => ({
              questionOptionId: `party-where-${index + 1}`,
              value,
            })),
          },
        ],
      },
    }),
    post('locker-keys', dana, 5 * days, {
      message: '<p>Lockers get new keys on Monday. Please empty yours by Sunday evening.</p>\n',
      enableComments: false,
      enableReactions: false,
      enableOffClock: true,
    }),
    post('holiday-hours', dana, -2 * days, {
      title: 'Holiday hours',
      message: '<p>We close at 3 on the 24th and open again on the 27th.</p>\n',
      status: 'Scheduled',
      deliveryDate: timeAgo(-2 * days).slice(0, 16),
    }),
    post('bake-sale', dana, 40 * days, {
      message: '<p>Bake sale this Saturday, all hands on deck.</p>\n',
      expiryDate: timeAgo(30 * days).slice(0, 16),
    }),
    ...SHORT_NEWS.map((text, index) =>
      post(`news-${index + 1}`, [dana, luis, priya][index % 3] ?? dana, (6 + index * 9) * days, {
        message: `<p>${text}</p>\n`,
        seenBy: everybody,
        readBy: everybody.slice(0, index % 8),
        likedBy: everybody.slice(index % 5),
      }),
    ),
  ];
}

/**
 * The position of a line sets everything else about its post. The fifth, at index 4, becomes
 * "post-news-5", is written by the second of three authors, is 6 + 4 * 9 = 42 days old, and is
 * read by the first four people. Inserting a line therefore shifts the ids and ages of those after
 * it. createPosts may use the list although it stands above it, since it reads it only when
 * called.
 */
const SHORT_NEWS = [
  'Delivery comes an hour later all week, the bridge is closed.',
  'Whoever borrowed the small scale: the pastry corner misses it.',
  'We passed the health inspection with full marks. Thank you all!',
  'New aprons are in the back, one for each of you.',
  'The coffee machine is being descaled on Tuesday from 2 to 3.',
  'Welcome to Theo, who starts at the counter today!',
  'Please write the date on everything that goes into the cold room.',
  'Oat milk is back in stock.',
  'Street festival on Sunday: expect twice the guests after 11.',
  'The back door sticks. Lift it a little while you pull.',
  'Three of you have birthdays this week. Cake is at 4.',
  'A guest left a green umbrella, it hangs next to the mirror.',
  'Thank you for the smoothest Saturday of the year.',
  'The new rye starter is called Ruth. Feed her at 6 and at 18.',
];

/** A post that nobody has seen yet. */
export function createPost(objectId: string, sender: User, fields: Partial<StoredPost>): StoredPost {
  // The given fields come last and win over each default, the id and sender included. A key that
  // is present but undefined also wins, so leave a key out to get its default. The arrays are
  // created per call and not shared between posts.
  return {
    objectId,
    sender,
    businessId: 'loc-pier',
    createdDate: timeAgo(0),
    message: '',
    locale: 'en',
    status: 'Published',
    attachments: [],
    mentionedUserIds: [],
    enableComments: true,
    enableReactions: true,
    likedBy: [],
    seenBy: [],
    readBy: [],
    mutedBy: [],
    comments: [],
    ...fields,
  };
}

function post(name: string, sender: User, minutesAgo: number, fields: Partial<StoredPost>) {
  // The date stands before the fields, so a post can still bring its own createdDate. The prefix
  // makes "new-oven" into "post-new-oven".
  return createPost(`post-${name}`, sender, { createdDate: timeAgo(minutesAgo), ...fields });
}

function comment(name: string, sender: User, minutesAgo: number, text: string): StoredComment {
  // The locale is fixed to English here, also for a comment below a post in another language.
  return { objectId: `comment-${name}`, sender, text, locale: 'en', createdDate: timeAgo(minutesAgo) };
}

function mention({ id, displayName, pictureUrl }: User) {
  // The id travels in data-value, while the display name is only the visible text. A post that
  // uses this must also list the id in mentionedUserIds, as nothing here derives one from the
  // other.
  return `<a href="${pictureUrl}" class="wysiwyg-mention" data-mention data-value="${id}">@${displayName}</a>`;
}

function picture(name: string, id: string) {
  // The path comes from the id and not from the name: picture('Oven.svg', 'new-oven') is labelled
  // "Oven.svg" but loads "new-oven.svg".
  const downloadUrl = `/tavrin/media/upload/v1/${enterprise.name}/${id}.svg`;
  return {
    objectId: `file-${id}`,
    name,
    size: 84_000,
    mimeType: 'image/svg',
    uploadSource: 'images',
    downloadUrl,
  };
}

function video(name: string, id: string) {
  const downloadUrl = `/tavrin/media/upload/v1/${enterprise.name}/${id}.mp4`;
  // Starts from a picture and overrides what differs, so the object id and the nominal size are
  // those of a picture. The overrides must follow the spread.
  return { ...picture(name, id), mimeType: 'video/mp4', uploadSource: 'videos', downloadUrl };
}

function file(name: string, mimeType: string, size: number) {
  // Names of documents may hold spaces and commas, which have to be encoded in a path: "Allergens
  // in German" becomes "Allergens%20in%20German". The label keeps the plain name.
  const downloadUrl = `/tavrin/media/upload/v1/${enterprise.name}/${encodeURIComponent(name)}`;
  return { objectId: `file-${name}`, name, size, mimeType, uploadSource: 'attachedFiles', downloadUrl };
}

function timeAgo(minutesAgo: number) {
  // Minutes become milliseconds: 4 gives a moment 240,000 ms ago, and -2880 one two days ahead.
  // The result is in UTC and ends in Z.
  return new Date(Date.now() - minutesAgo * 60_000).toISOString();
}
