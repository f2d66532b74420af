/** A page out of sight draws no frames. */
const LATEST_MS = 500;

/** Runs once people see what is drawn now, so that nobody waits for it. The returned function calls it off. */
export function afterPaint(run: () => void) {
  let timer = setTimeout(run, LATEST_MS);
  const frame = requestAnimationFrame(() => {
    clearTimeout(timer);
    timer = setTimeout(run);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}
