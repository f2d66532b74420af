import { inject } from 'vitest';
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

/** Numbers from 0 to 1, always the same ones for a seed (mulberry32). */
function createRandom(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}
