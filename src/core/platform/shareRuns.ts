/**
 * Gives a function that runs the task, but never twice at a time. All calls during a run share the next one: the
 * present run may have begun too early to find what they are about.
 */
export function shareRuns(task: () => Promise<void>) {
  let running: Promise<void> | undefined;
  let next: Promise<void> | undefined;
  function run() {
    next = undefined;
    running = task().finally(() => {
      running = undefined;
    });
    return running;
  }
  return () => {
    if (!running) return run();
    next ??= running.then(run, run);
    return next;
  };
}
