/** A connection that has held for so long is back for good. */
const STEADY_MS = 10_000;
const LONGEST_PATIENCE_MS = 60_000;

/**
 * Knows whether the connection is gone. Whatever has failed loads again once it is back. When only some calls get through,
 * those would start each other without end: so after each quick loss, it takes longer to count as back.
 */
export function trackConnection() {
  let isLost = false;
  let isCutOff = false;
  let lostAt = 0;
  let backAt = 0;
  let patienceMs = 0;
  const noteSilence = () => {
    isCutOff = true;
  };
  return {
    /** A call has got no answer. That alone says nothing to anybody who hasn't waited for it. */
    noteSilence,
    isCutOff: () => isCutOff,
    /** `sentAt` is when the call was sent that has failed. */
    lose(sentAt = Date.now()) {
      noteSilence();
      const now = Date.now();
      // The connection has been back since then.
      if (sentAt < backAt) return;
      if (!isLost) {
        const isSteady = now - backAt > STEADY_MS;
        patienceMs = isSteady ? 0 : Math.min(patienceMs * 2 + 1000, LONGEST_PATIENCE_MS);
      }
      isLost = true;
      lostAt = now;
    },
    /** Whether an answer shows that the connection is there. A call that was under way when it went proves nothing. */
    isBack(sentAt: number) {
      isCutOff = false;
      if (sentAt <= lostAt + patienceMs) return false;
      if (isLost) backAt = Date.now();
      isLost = false;
      return true;
    },
  };
}
