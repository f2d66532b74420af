/**
 * This long, because an upload counts as progress what the phone has only taken over for sending: a weak signal may
 * then need a minute to send it.
 */
const STALLED_MS = 120_000;

/**
 * Fails when `run` has neither ended nor reported progress for two minutes: a connection may die without an error. The
 * signal then tells `run` to stop.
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
