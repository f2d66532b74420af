/*
 * Fills a chat server with conversations as one person sees them. Colleagues are picked by
 * position from the people records, messages get times counted back from now, and a channel is
 * added together with its messages. The small set comes first; the bulk channels follow it for the
 * large size.
 */
import type { ChatMessage } from '../../../../src/features/messenger/chat/ChatService';
import { people } from '../../../records/people';
import type { ChatServer } from './chatServer';

const MINUTE_MS = 60_000;

const ago = (minutes: number) => ({ createdAt: Date.now() - minutes * MINUTE_MS });

/** Some conversations of this person; "large" adds 500, and one of 5,000 messages. */
export function seedChats({ addChannel, createMessage }: ChatServer, me: string, size: string) {
  // With `me` left out first, the four names below go by position, so whom they hold shifts with
  // `me`.
  const colleagues = people.map(({ memberId }) => memberId).filter((id) => id !== me);
  const [dana = '', priya = '', jonas = '', noa = ''] = colleagues;
  // The time is spread last, so `more` can add a file or type but can't replace `createdAt`.
  const write = (senderId: string, message: string, minutes: number, more: Partial<ChatMessage> = {}) =>
    createMessage(senderId, message, { ...more, ...ago(minutes) });

  addChannel({ userIds: [me, noa] }, [
    write(noa, 'Could you take my Sunday shift?', 60 * 50),
    write(me, 'Yes, no problem', 60 * 49),
  ]);
  addChannel({ name: 'Croissant weekend', userIds: [me, dana, jonas, noa] });
  addChannel({ userIds: [me, dana, priya], operatorUserIds: [me] }, [
    write(priya, 'The new oven is in. The manual: https://example.com/oven', 60 * 26),
    write(me, 'Finally!', 60 * 25),
    write(dana, 'Here is today’s first tray', 62),
    write(dana, '', 62, { customType: 'image', file: picture('croissants') }),
    write(me, 'They look perfect', 60),
    write(me, 'I’ll put them out now', 60),
  ]);
  // Last seen ten minutes ago lies between the messages of 23 and 4 minutes ago, so just the one
  // about the apron is newer.
  addChannel({ userIds: [me, dana], operatorUserIds: [dana] }, [
    write(me, 'I’m at the door', 24),
    write(dana, 'Coming!', 23),
    write(dana, 'Can you bring the apron from the van?', 4),
  ]).lastSeen = ago(10).createdAt;

  if (size !== 'large') return;
  // Runs from 1 to 499; "Everything" below is the 500th channel.
  for (let number = 1; number < 500; number++) {
    const plan = write(dana, `Plan of week ${number}`, 60 * 24 * number);
    addChannel({ name: `Team ${number}`, userIds: [me, dana, priya] }, [plan]);
  }
  // The oldest message comes first, 5,000 minutes back, and the last is one minute old. Indexes 0,
  // 3, 6 and so on are written by `me`.
  const messages = Array.from({ length: 5000 }, (_, index) =>
    write(index % 3 ? dana : me, `Message ${index + 1}`, 5000 - index),
  );
  addChannel({ name: 'Everything', userIds: [me, dana, priya] }, messages);
}

function picture(name: string) {
  const plainUrl = new URL(`/tavrin/media/${name}.svg`, location.href).href;
  return { name: `${name}.svg`, type: 'image/svg+xml', size: 48_000, plainUrl };
}
