/*
 * Draws the exhibits on one page, inside the theme, dialogs and app context that widgets may ask
 * for. Theme, direction and a single widget are chosen by links that change the address's query;
 * the component keeps no state of its own. The API client, answers and app state are made once for
 * the module, so they stay the same objects from one render to the next.
 */
import { Suspense, useEffect } from 'react';
import { createApiClient } from '../../src/core/rest/createApiClient';
import { createSharedAnswers } from '../../src/core/rest/sharedAnswers';
import { AppContext, type AppContextValue } from '../../src/core/session/AppContext';
import type { ThemeName } from '../../src/core/session/sessionRecords';
import { SnackbarService } from '../../src/shell/SnackbarService';
import { Dialogs } from '../../src/ui/dialogs/Dialogs';
import { GlobalStyle } from '../../src/ui/theme/GlobalStyle';
import { ThemeProviders } from '../../src/ui/theme/ThemeProviders';
import { fontFamilies } from '../../src/ui/theme/tokens';
import { locations } from '../records/company';
import { exhibits } from './exhibits';

/**
 * With String as t, a text key comes back as it is, untranslated, and a 401 sets nothing off.
 */
const api = createApiClient(() => ({}), { on401: () => {}, t: String });
const appState = { business: locations[0] };
const getAppState = () => appState;
const answers = createSharedAnswers();

interface GalleryProps {
  themeName: ThemeName;
  direction: 'ltr' | 'rtl';
  /** Shows this one alone. */
  widget?: string | null;
}

/** Every shared widget in every state, drawn the way screens draw it. */
export function Gallery({ themeName, direction, widget }: GalleryProps) {
  // Holds only part of the context, and the cast hides that from the type checker. A widget that
  // reads another field gets undefined, so add the field here when an exhibit needs it.
  const context = {
    api,
    quietApi: api,
    answers,
    appState,
    getAppState,
    isConsole: themeName === 'console',
    isRTL: direction === 'rtl',
  } as unknown as AppContextValue;
  // Some widgets scroll to themselves when they are drawn.
  useEffect(() => void requestAnimationFrame(() => scrollTo(0, 0)), []);
  // A name that matches no exhibit leaves the list empty.
  const shown = Object.entries(exhibits).filter(([name]) => !widget || name === widget);
  return (
    <Suspense>
      <AppContext value={context}>
        <ThemeProviders themeName={themeName}>
          <GlobalStyle />
          <SnackbarService />
          <Dialogs>
            <main style={{ padding: 16, fontFamily: fontFamilies.primary }}>
              <h1 style={{ fontSize: 20 }}>Widgets</h1>
              <Choices name="theme" chosen={themeName} options={['mobile', 'default', 'console', 'kiosk']} />
              <Choices name="dir" chosen={direction} options={['ltr', 'rtl']} />
              {shown.map(([name, Exhibit]) => (
                <section key={name} aria-labelledby={name} style={{ marginBlock: 32 }}>
                  <h2 id={name} style={{ fontSize: 16 }}>
                    <a href={addressWith('widget', widget ? null : name)}>{name}</a>
                  </h2>
                  <Exhibit />
                </section>
              ))}
            </main>
          </Dialogs>
        </ThemeProviders>
      </AppContext>
    </Suspense>
  );
}

function Choices({ name, chosen, options }: { name: string; chosen: string; options: string[] }) {
  return (
    <nav aria-label={name} style={{ display: 'flex', flexWrap: 'wrap', gap: 12 }}>
      {options.map((option) => (
        <a key={option} href={addressWith(name, option)} aria-current={option === chosen}>
          {option}
        </a>
      ))}
    </nav>
  );
}

/**
 * Changes one parameter and keeps the others: from ?theme=kiosk, setting dir to rtl gives
 * ?theme=kiosk&dir=rtl. Null or an empty value takes the parameter out.
 */
function addressWith(name: string, value: string | null) {
  const address = new URLSearchParams(location.search);
  if (value) address.set(name, value);
  else address.delete(name);
  // With no parameters left this is a bare ?, which clears the query; an empty href would keep it.
  return `?${address}`;
}
