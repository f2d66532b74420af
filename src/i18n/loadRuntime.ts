import { importOnce } from '../loading/importOnce';

/** The text runtime. It loads beside the first screen. */
export const loadRuntime = importOnce(() => import('./i18n'));
