import { startTexts } from './i18n/startTexts';
import { globals } from './shell/globals';

Object.assign(window, globals);
startTexts();
