import { moment } from '../../../core/dates/moment';
import type { ShownMessage } from './useConversation';

/** Messages further apart stand alone, so that each group has one time. */
const GROUP_GAP_MS = 60_000;

/** The custom type of notices: somebody has left. */
export const NOTICE_TYPE = 'common';

export interface GroupedMessage {
  message: ShownMessage;
  /** It joins the message above. */
  chainTop: boolean;
  /** It joins the message below. */
  chainBottom: boolean;
  /** It is the first of a day. */
  startsDay: boolean;
}

/** Joins what somebody has written in one go, and finds where days begin. What stays the same is the same object. */
export function groupMessages(messages: ShownMessage[]): GroupedMessage[] {
  const days = findDays(messages);
  let chainTop = false;
  return messages.map((message, index) => {
    const next = messages[index + 1];
    const chainBottom = Boolean(next && days[index] === days[index + 1] && belongTogether(message, next));
    const startsDay = days[index] !== days[index - 1];
    const last = lastGrouped.get(message);
    const isSame =
      last?.chainTop === chainTop && last.chainBottom === chainBottom && last.startsDay === startsDay;
    const group = isSame ? last : { message, chainTop, chainBottom, startsDay };
    if (!isSame) lastGrouped.set(message, group);
    chainTop = chainBottom;
    return group;
  });
}

const lastGrouped = new WeakMap<ShownMessage, GroupedMessage>();

/**
 * When the day of each message begins. Asks once for all messages of a day: a slow phone takes a while to find it. What
 * could not be sent stands at the end, under the day of those before it, however old it is.
 */
function findDays(messages: ShownMessage[]) {
  let [start, end] = [0, 0];
  return messages.map(({ createdAt }) => {
    if (createdAt > end) {
      const time = moment(createdAt);
      [start, end] = [time.startOf('day').valueOf(), time.endOf('day').valueOf()];
    }
    return start;
  });
}

const belongTogether = (one: ShownMessage, next: ShownMessage) =>
  one.senderId === next.senderId &&
  next.createdAt - one.createdAt < GROUP_GAP_MS &&
  !standsAlone(one) &&
  !standsAlone(next);

/** A message that couldn't be sent says so below itself, so it needs a place of its own. */
const standsAlone = ({ customType, status }: ShownMessage) =>
  customType === NOTICE_TYPE || status === 'failed';
