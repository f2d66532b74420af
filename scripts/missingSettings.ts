import type { Plugin } from 'vite';

/** Without these, people read words where a link should be, and agree to what they can't open. */
const LINKS = {
  VITE_TERMS_OF_SERVICE_URL: 'the terms of service, to which people agree',
  VITE_AI_HELP_URL: 'what people should know of the assistant',
};

/** Says in a build's output which links it lacks. */
export function missingSettings(): Plugin {
  return {
    name: 'missing-settings',
    apply: 'build',
    configResolved({ env, logger }) {
      for (const [name, page] of Object.entries(LINKS)) {
        if (!env[name]) logger.warn(`${name} is missing: nothing links to ${page}.`);
      }
    },
  };
}
