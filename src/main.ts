import { startTexts } from './i18n/startTexts';
import { globals } from './shell/globals';

// The largest library starts while the rest is still on its way. The screen asks again if it gets lost.
import('react-dom/client').catch(() => {});
Object.assign(window, globals);
startTexts();
