/**
 * A connection may die without a word: people would wait for good. It may also be slow: what the phone has taken for sending
 * counts as progress at once, and a weak signal then needs a minute for it.
 */
const STALLED_MS = 120_000;

/**
 * Fails when `run` has neither ended nor reported progress for two minutes. The signal then tells it to stop.
 */
export function failWhenStalled<Answer>(
  run: (reportProgress: () => void, signal: AbortSignal) => Promise<Answer>,
): Promise<Answer> {
  const controller = new AbortController();
  return new Promise((resolve, reject) => {
    function stop() {
      controller.abort();
      reject(new Error('Nothing has moved for too long'));
    }
    let timer = setTimeout(stop, STALLED_MS);
    function reportProgress() {
      clearTimeout(timer);
      timer = setTimeout(stop, STALLED_MS);
    }
    run(reportProgress, controller.signal)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}
