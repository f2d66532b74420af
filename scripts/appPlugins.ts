import { controlThemes } from './controlThemes.ts';
import { localeBundles } from './localeBundles.ts';
import { partLoaders } from './partLoaders.ts';
import { timeZones } from './timeZones.ts';

/** The Vite plugins that our code can't do without, in a build as in a test. */
export const appPlugins = () => [localeBundles(), partLoaders(), controlThemes(), timeZones()];
