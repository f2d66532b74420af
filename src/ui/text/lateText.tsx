import { type ComponentType, lazy } from 'react';

/** Keeps the place of a line that comes later: `<Suspense fallback={<BlankLine />}>`. */
export const BlankLine = () => <span>&nbsp;</span>;

/** By then the phone has shown what was drawn without it. */
const DELAY_MS = 50;

/** For a line of text whose library should not hold up the first drawing. It stays blank when that can't be fetched. */
export function lateText<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  return lazy(async (): Promise<{ default: ComponentType<Props> }> => {
    await new Promise((resolve) => setTimeout(resolve, DELAY_MS));
    return { default: await load().catch(() => BlankLine) };
  });
}
