import { createRoot } from 'react-dom/client';
import type { ThemeName } from '../../src/core/session/sessionRecords';
import { Gallery } from './Gallery';

const address = new URLSearchParams(location.search);
const direction = address.get('dir') === 'rtl' ? 'rtl' : 'ltr';
const container = document.getElementById('app');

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
