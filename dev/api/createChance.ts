import { createRandom } from './createRandom';

export type Chance = ReturnType<typeof createChance>;

/** Chooses at random, but always the same for a seed: a test that fails can be played again. */
export function createChance(seed: number) {
  const random = createRandom(seed);
  /** A whole number. Both ends may come. */
  const between = (from: number, to: number) => from + Math.floor(random() * (to - from + 1));
  return {
    between,
    pick: <One>(list: readonly One[]) => list[between(0, list.length - 1)] as One,
    /** `share` is a part of 1. */
    happens: (share: number) => random() < share,
  };
}
