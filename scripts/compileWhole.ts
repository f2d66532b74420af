import type { Plugin } from 'vite';

/**
 * Asks the browser to compile a file whole while it arrives, beside the main thread, instead of function by function
 * when they are first called: people wait for that. Our files hold little that their screen doesn't run.
 */
export const compileWhole = (): Plugin => ({
  name: 'compile-whole',
  generateBundle: {
    // The hint counts only in the first line.
    order: 'post',
    handler(_, bundle) {
      for (const file of Object.values(bundle)) {
        if (file.type === 'chunk') file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
      }
    },
  },
});
