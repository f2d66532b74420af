/*
 * Starts the gallery page with the theme, direction, locale and widget named in the query string.
 */
import { createRoot } from 'react-dom/client';
import { startDates } from '../../src/core/dates/startDates';
import type { ThemeName } from '../../src/core/session/sessionRecords';
import { startTexts } from '../../src/i18n/startTexts';
import { Gallery } from './Gallery';

const address = new URLSearchParams(location.search);
const direction = address.get('dir') === 'rtl' ? 'rtl' : 'ltr';
const container = document.getElementById('app');

const locale = address.get('locale') ?? 'en';

// Texts and dates must both be loaded before the first render; a failure of either stops the page
// here.
await Promise.all([startTexts(locale), startDates(locale)]);
document.body.lang = locale.replace('_', '-');
// Set on the body, so that content rendered outside the container follows the direction too.
document.body.dir = direction;
if (container) {
  createRoot(container).render(
    <Gallery
      themeName={(address.get('theme') ?? 'mobile') as ThemeName}
      direction={direction}
      widget={address.get('widget')}
    />,
  );
}
