import { parseCLI, startVitest } from 'vitest/node';

/**
 * Runs the tests that need no built pages: all, or those whose path holds a given word. Files that a dying browser left
 * undone run again in a new one, once. Whatever else fails stays failed.
 */
const { filter, options } = parseCLI(['vitest', 'run', ...process.argv.slice(2)]);
options.project = ['functions', 'screens'];

let vitest = await startVitest('test', filter, options);
const files = vitest.state.getTestModules();
const errors = vitest.state.getUnhandledErrors();

if (errors.some(isDeadBrowser)) {
  if (errors.every(isDeadBrowser) && files.every((file) => file.ok())) process.exitCode = 0;
  const done = files.filter((file) => !['queued', 'pending'].includes(file.state()));
  const undone = vitest.state.getPaths().filter((path) => !done.some((file) => file.moduleId === path));
  console.warn(`A browser died. Test files that run again in a new one: ${undone.length}`);
  if (undone.length > 0) vitest = await startVitest('test', undone, options);
}
await vitest.exit();

/** Only a lost connection to a tab is reported in these words; what tests throw keeps its own. */
function isDeadBrowser(error: unknown) {
  return error instanceof Error && error.message.startsWith('Failed to run the test');
}
