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
  /** Set for the first message of a day. */
  day?: string;
}

/** Joins what somebody has written in one go, and finds where a new day begins. */
export function groupMessages(messages: ShownMessage[]): GroupedMessage[] {
  const days = messages.map(({ createdAt }) => moment(createdAt).format('LL'));
  const joins = messages.map((message, index) => {
    const previous = messages[index - 1];
    return (
      Boolean(previous) &&
      days[index] === days[index - 1] &&
      belongTogether(previous as ShownMessage, message)
    );
  });
  return messages.map((message, index) => ({
    message,
    chainTop: joins[index] ?? false,
    chainBottom: joins[index + 1] ?? false,
    day: days[index] === days[index - 1] ? undefined : days[index],
  }));
}

function belongTogether(one: ShownMessage, next: ShownMessage) {
  const hasNotice = [one, next].some(({ customType }) => customType === NOTICE_TYPE);
  // What hasn't gone says so under itself.
  const hasFailed = [one, next].some(({ status }) => status === 'failed');
  return (
    !hasNotice &&
    !hasFailed &&
    one.senderId === next.senderId &&
    next.createdAt - one.createdAt < GROUP_GAP_MS
  );
}
