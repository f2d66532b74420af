import type { EmotionCache } from '@emotion/cache';
import { CacheProvider, withEmotionCache } from '@emotion/react';
import DefaultPropsProvider from '@mui/system/DefaultPropsProvider';
import { Activity, type ReactNode, Suspense, useInsertionEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { ErrorBoundaryWithFallback } from './feedback/ErrorBoundaryWithFallback';
import { controlDefaults } from './theme/controlDefaults';

/**
 * Draws a part once before anybody opens it, and throws the drawing away. The first drawing of a part takes a slow
 * phone long, mostly to write the styles of its controls: these are there from then on. The drawing never gets on to
 * the page, and none of its effects run, so nobody sees or hears of it and no call is sent.
 */
export const Rehearsal = withEmotionCache<{ children: ReactNode }>(function Rehearsal({ children }, cache) {
  const [isOver, setIsOver] = useState(false);
  // In a document that nobody opens, pictures and videos don't load.
  const [place] = useState(() => document.implementation.createHTMLDocument().body);
  const [styles] = useState(() => writeLater(cache));
  if (isOver) return null;
  return createPortal(
    <Activity mode="hidden">
      <CacheProvider value={styles.cache}>
        <DefaultPropsProvider value={DIALOGS_IN_PLACE}>
          <ErrorBoundaryWithFallback errorMessage="">
            <Suspense>{children}</Suspense>
          </ErrorBoundaryWithFallback>
        </DefaultPropsProvider>
      </CacheProvider>
      <AfterDrawing run={() => styles.write().then(() => setIsOver(true))} />
    </Activity>,
    place,
  );
});

/** An insertion effect is the only one that React runs for something hidden. */
function AfterDrawing({ run }: { run: () => void }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: there is one drawing.
  useInsertionEffect(() => void run(), []);
  return null;
}

/** The toolkit draws the content of a dialog only once it has found its place on the page, which takes an effect. */
const DIALOGS_IN_PLACE = {
  ...controlDefaults,
  MuiModal: { defaultProps: { ...controlDefaults.MuiModal.defaultProps, disablePortal: true } },
};

/** Holds back new styles. `write` adds them one by one: all at once, they would hold up a finger that scrolls. */
function writeLater(cache: EmotionCache) {
  const waiting: Parameters<EmotionCache['insert']>[] = [];
  return {
    cache: { ...cache, insert: (...style) => void waiting.push(style) } as EmotionCache,
    async write() {
      for (const style of waiting) {
        const [, { name }] = style;
        if (cache.inserted[name]) continue;
        cache.insert(...style);
        await new Promise((resolve) => setTimeout(resolve));
      }
    },
  };
}
