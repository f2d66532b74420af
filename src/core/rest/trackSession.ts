import { renewAskers } from './earlyAnswers';

export type TrackedSession = ReturnType<typeof trackSession>;

/**
 * Knows in which session calls go out: in the given one, until an answer renews it. When another one is given,
 * somebody else has signed in, or the same person elsewhere: answers to earlier calls then say nothing about it.
 */
export function trackSession(getGiven: () => string | undefined) {
  let given = '';
  /** Of one sign-in, the newest last. */
  let ids = [given];

  function getCurrent() {
    const latest = getGiven() ?? '';
    if (latest !== given && latest !== ids.at(-1)) ids = [latest];
    given = latest;
    return ids.at(-1) ?? '';
  }

  return {
    getCurrent,
    /** Whether an answer has renewed the session since a call was sent in this one. */
    isRenewed: (sent: string) => sent !== getCurrent() && ids.includes(sent),
    /** Takes the session that an answer names. Returns whether it is a newer one of the same sign-in. */
    renew(sent: string, received: string) {
      getCurrent();
      if (!ids.includes(sent) || ids.includes(received)) return false;
      ids = [...ids, received];
      renewAskers(sent, received);
      return true;
    },
  };
}
