import { type ComponentType, lazy } from 'react';
import { keepLoading } from '../../loading/keepLoading';

/** Keeps the place of a line that comes later: `<Suspense fallback={<BlankLine />}>`. */
export const BlankLine = () => <span>&nbsp;</span>;

/** After this pause, the phone has shown all that is drawn without the line. */
const DELAY_MS = 50;

/**
 * For a line of text whose library should not hold up the first drawing. Until that has come, however long it takes, the
 * fallback of the `Suspense` around it stands there.
 */
export const lateText = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => {
    await new Promise((resolve) => setTimeout(resolve, DELAY_MS));
    return { default: await keepLoading(load) };
  });
