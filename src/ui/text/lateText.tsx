import { type ComponentType, lazy } from 'react';

/** Keeps the place of a line that comes later: `<Suspense fallback={<BlankLine />}>`. */
export const BlankLine = () => <span>&nbsp;</span>;

/** By then the phone has shown what was drawn without it. */
const DELAY_MS = 50;
/** A signal that was lost may be back by then. */
const RETRY_MS = 3000;

/**
 * For a line of text whose library should not hold up the first drawing. Until that has come, however long it takes, the
 * fallback of the `Suspense` around it stands there.
 */
export const lateText = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await loadAfter(DELAY_MS, load) }));

async function loadAfter<Part>(pauseMs: number, load: () => Promise<Part>): Promise<Part> {
  await new Promise((resolve) => setTimeout(resolve, pauseMs));
  return load().catch(() => loadAfter(RETRY_MS, load));
}
