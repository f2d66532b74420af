/** A connection that has held for so long is back for good. */
const STEADY_MS = 10_000;
const LONGEST_PATIENCE_MS = 60_000;

/**
 * Knows whether the connection is gone. Whatever has failed loads again once it is back. When only some calls get
 * through, failed ones would be repeated without end: so after each quick loss, it takes longer to count as back.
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
    /** A call that nobody waits for has got no answer: that alone doesn't count as a lost connection. */
    noteSilence,
    isCutOff: () => isCutOff,
    /** A call that somebody waits for has got no answer. `sentAt` is when it was sent. */
    lose(sentAt = Date.now()) {
      noteSilence();
      const now = Date.now();
      // The connection has been back since the call was sent.
      if (sentAt < backAt) return;
      if (!isLost) {
        const isSteady = now - backAt > STEADY_MS;
        patienceMs = isSteady ? 0 : Math.min(patienceMs * 2 + 1000, LONGEST_PATIENCE_MS);
      }
      isLost = true;
      lostAt = now;
    },
    /** Whether an answer shows that the connection is there. One to a call from before the loss proves nothing. */
    isBack(sentAt: number) {
      isCutOff = false;
      if (sentAt <= lostAt + patienceMs) return false;
      if (isLost) backAt = Date.now();
      isLost = false;
      return true;
    },
  };
}
