import { renewAskers } from './earlyAnswers';
import { hashSession } from './hashSession';

/** How much later than a refusal the answer may come that has renewed the session. */
const OVERTAKING_MS = 1000;

/**
 * Knows in which session calls go out: in the given one, until an answer renews it. When another one is given,
 * somebody else has signed in, or the same person elsewhere: answers to earlier calls then say nothing about it.
 */
export function trackSession(getGiven: () => string | undefined) {
  let given = '';
  /** Of one sign-in, the newest last. */
  let ids = [given];
  const waiting = new Set<() => void>();

  function getCurrent() {
    const latest = getGiven() ?? '';
    if (latest !== given && latest !== ids.at(-1)) ids = [latest];
    given = latest;
    return ids.at(-1) ?? '';
  }

  const isRenewed = (sent: string) => sent !== getCurrent() && ids.includes(sent);

  return {
    getCurrent,
    /** Whether calls still go out in this session. Without one, a refusal is a wrong password, and ends nothing. */
    isCurrent: (sent: string) => Boolean(sent) && sent === getCurrent(),
    /** Whether an answer has renewed the session since a call was sent in this one. */
    isRenewed,
    /** The same for a session of which only the hash is known. */
    isHashRenewed: (hash: string) => ids.some((id) => hashSession(id) === hash && isRenewed(id)),
    /** The same for a call that was refused: it may have overtaken the answer that renews the session. */
    async isOutdated(sent: string) {
      if (sent && sent === getCurrent()) {
        await new Promise<void>((resolve) => {
          waiting.add(resolve);
          setTimeout(resolve, OVERTAKING_MS);
        });
      }
      return isRenewed(sent);
    },
    /** Takes the session that an answer names. Returns whether it is a newer one of the same sign-in. */
    renew(sent: string, received: string) {
      getCurrent();
      if (!ids.includes(sent) || ids.includes(received)) return false;
      ids = [...ids, received];
      renewAskers(sent, received);
      for (const goOn of waiting) goOn();
      waiting.clear();
      return true;
    },
  };
}
