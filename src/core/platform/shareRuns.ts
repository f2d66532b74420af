/** The task, one run at a time. All who ask for it during a run share the next one, so that each gets what is new since. */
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
