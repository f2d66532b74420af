import type { EmotionCache } from '@emotion/cache';
import { CacheProvider, withEmotionCache } from '@emotion/react';
import DefaultPropsProvider from '@mui/system/DefaultPropsProvider';
import { Activity, type ReactNode, Suspense, useInsertionEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { ErrorBoundaryWithFallback } from './feedback/ErrorBoundaryWithFallback';
import { controlDefaults } from './theme/controlDefaults';

/**
 * Draws a part once before anybody asks for it, and throws the drawing away: most of what a slow phone does for the first
 * one is to write the styles of its controls. It never gets on to the page, and none of its effects run, so nobody sees or
 * hears of it and no call is sent. Who then opens the part gets a new one.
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

/** Of all effects, React runs only these for what is hidden. */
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

/** The styles of the page. New ones are written one by one: all at once, they would hold up a finger that scrolls. */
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
