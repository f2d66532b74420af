import { createElement, useEffect } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { drawWith } from '../core/platform/drawAtOnce';
import { DrawingContext } from '../core/platform/useSeenAgain';
import type { HostOptions } from '../core/session/sessionRecords';
import { bringLostPictures } from '../loading/lostPictures';
import { followPages } from '../ui/navigation/followPages';
import { AppShell } from './AppShell';
import type { Screen as ScreenType } from './componentRegistry';
import type { Rendering } from './renderings';

drawWith(flushSync);
bringLostPictures();

/** Draws a screen inside the app shell, or updates the shell that is already there. */
export function renderScreen(
  rendering: Rendering,
  hostOptions: HostOptions,
  Screen: ScreenType,
  props: object,
) {
  rendering.drawing ??= startDrawing(rendering.element);
  rendering.drawing.attach();
  const { root, removePlaceholder } = rendering.drawing;
  const count = rendering.drawing.count();
  const noteCrash = () => {
    rendering.hasCrashed = true;
  };
  flushSync(() =>
    root.render(
      <AppShell
        session={rendering.session}
        hostOptions={hostOptions}
        onFirstContent={removePlaceholder}
        onCrash={noteCrash}
        wayOut={Screen.WayOut && <Screen.WayOut />}
      >
        <DrawingContext value={count}>{createElement(Screen, { ...props })}</DrawingContext>
        <Presence rendering={rendering} />
      </AppShell>,
    ),
  );
}

/** Drawn beside the screen, to note whether that is on the page. */
function Presence({ rendering }: { rendering: Rendering }) {
  useEffect(() => {
    rendering.isThere = true;
    return () => {
      rendering.isThere = false;
    };
  }, [rendering]);
  return null;
}

/** Makes React's root in the container. What the page shows there while it loads stays until `removePlaceholder`. */
function startDrawing(container: Element) {
  const placeholder = [...container.childNodes];
  const element = document.createElement('div');
  element.style.display = 'contents';
  container.append(element);
  const root = createRoot(element);
  const stopFollowing = followPages(element);
  let drawings = 0;
  const removePlaceholder = () => {
    for (const node of placeholder) node.remove();
  };
  return {
    root,
    count: () => ++drawings,
    /** The page may have emptied the container since the last drawing. */
    attach() {
      if (element.parentNode !== container) container.replaceChildren(element);
    },
    removePlaceholder,
    end() {
      stopFollowing();
      root.unmount();
      element.remove();
      removePlaceholder();
    },
  };
}

export type Drawing = ReturnType<typeof startDrawing>;
