import { expect } from 'vitest';
import type { Locator } from 'vitest/browser';

/** Taps an element as soon as it is there, also where a message lies over it or a test gives its screen no height. */
export async function tap(target: Locator) {
  await expect.element(target).toBeInTheDocument();
  (target.element() as HTMLElement).click();
}
