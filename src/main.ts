import { startTexts } from './i18n/startTexts';
import { globals } from './shell/globals';

// The largest library starts while the rest is still on its way. Whoever needs it says so when it is missing.
import('react-dom/client').catch(() => {});
Object.assign(window, globals);
startTexts();
