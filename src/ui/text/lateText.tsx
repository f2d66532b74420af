import { type ComponentType, lazy } from 'react';

/** Keeps the place of a line that comes later: `<Suspense fallback={<BlankLine />}>`. */
export const BlankLine = () => <span>&nbsp;</span>;

/** By then the phone has shown what was drawn without it. */
const DELAY_MS = 50;

/**
 * For a line of text whose library should not hold up the first drawing. When that can't be fetched, another component
 * takes its place, or it stays blank.
 */
export function lateText<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  WithoutLibrary: ComponentType<Props> = BlankLine,
) {
  return lazy(async (): Promise<{ default: ComponentType<Props> }> => {
    await new Promise((resolve) => setTimeout(resolve, DELAY_MS));
    return { default: await load().catch(() => WithoutLibrary) };
  });
}
