import { inject } from 'vitest';
import { createRandom } from './createRandom';
import type { StandInApi } from './standInApi';

declare module 'vitest' {
  interface ProvidedContext {
    answerSeed: number;
  }
}

const LATEST_MS = 200;

// Kept from before the tests: when one stops the clock, answers would never come.
const { setTimeout } = globalThis;

/**
 * Lets answers come after random moments, so in any order: what works by chance fails here, and not on a slow phone.
 * `npm test` prints the seed; with ANSWER_SEED set to it, each test meets the same moments again.
 */
export function answerAtRandom(api: StandInApi) {
  const random = createRandom(inject('answerSeed'));
  api.wait = () => new Promise((resolve) => setTimeout(resolve, random() * LATEST_MS));
}
