/**
 * What files of ours count on although no library promises it. Each test begins with the name of the file: when it fails with
 * a newer library, the file needs another way. Run by `npm run check`.
 */
import { readdirSync, readFileSync } from 'node:fs';
import createCache from '@emotion/cache';
import { CacheProvider } from '@emotion/react';
import styled from '@emotion/styled';
import * as controls from '@mui/material';
import * as pickers from '@mui/x-date-pickers';
import SendbirdChat from '@sendbird/chat';
import { GroupChannelModule } from '@sendbird/chat/groupChannel';
import { MessageModule } from '@sendbird/chat/message';
import { MaterialDesignContent } from 'notistack';
import { Activity, type ReactNode, Suspense, useContext, useEffect, useInsertionEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { renderToStaticMarkup } from 'react-dom/server';
import { UNSAFE_NavigationContext, useNavigate } from 'react-router';
import { expect, test, vi } from 'vitest';
import { moment } from '../src/core/dates/moment';
import { rebuildText } from '../src/features/messenger/chat/sendbird/rebuildText';
import { i18n } from '../src/i18n/i18n';
import { FlowRouter } from '../src/ui/navigation/FlowRouter';
import { useHistoryIndex } from '../src/ui/navigation/useHistoryIndex';
import { buildTheme, setControlThemeBuilder } from '../src/ui/theme/theme';
import { listSourceFiles } from './sourceFiles';

test('core/dates/moment.ts: the library finds the zones that are put into its list, and asks its fallback about odd texts', () => {
  // In July this zone is four hours behind UTC, so noon reads 08:00.
  expect(moment('2027-07-01T12:00Z').tz('US/Eastern').format('HH:mm')).toBe('08:00');
  // Thirteen digits are no ISO date, so only the fallback can read them as milliseconds:
  // 1,798,977,600 seconds after the start of 1970 is noon on 3 January 2027.
  expect(moment('1798977600000').toISOString()).toBe('2027-01-03T12:00:00.000Z');
});

test('i18n/i18n.ts: the translator reads keys by the rule that is put into it', () => {
  // The space matters: i18next can take a key with spaces for a plain sentence and then leave
  // `test:` in it. The right answer shows that the namespace was split off.
  i18n.addResourceBundle('en', 'test', { 'Time Off': 'Holidays' });
  expect(i18n.t('test:Time Off')).toBe('Holidays');
});

test('i18n/useTexts.ts: React waits for a promise that a component throws', async () => {
  let text = '';
  // Made once, outside the component, so that each attempt to render waits for the same promise.
  // The text is there before the promise settles, so the next attempt finds it.
  const load = Promise.resolve().then(() => {
    text = 'Like';
  });
  const readText = () => {
    if (!text) throw load;
    return text;
  };
  expect(await runHook(readText, (reader) => <Suspense>{reader}</Suspense>)).toBe('Like');
});

test('ui/Rehearsal.tsx: of all effects, React runs only those for styles where nothing shows', async () => {
  const [insert, show] = [vi.fn(), vi.fn()];
  // Not awaited: `runHook` resolves from an ordinary effect, which must not run here, so its
  // promise has to stay pending and `show` uncalled.
  runHook(
    () => useInsertionEffect(insert, []),
    (part) => <Activity mode="hidden">{part}</Activity>,
  ).then(show);
  await vi.waitFor(() => expect(insert).toHaveBeenCalled());
  // An ordinary effect may come in a later task than the insertion effect. Without this turn of
  // the timers, the next line could pass just by looking too early.
  await new Promise((resolve) => setTimeout(resolve));
  expect(show).not.toHaveBeenCalled();
});

test('ui/Rehearsal.tsx: styled elements hand their styles to the `insert` of the cache around them', () => {
  const insert = vi.fn();
  const Line = styled.p({ width: 1 });
  renderToStaticMarkup(
    <CacheProvider value={{ ...createCache({ key: 'css' }), insert }}>
      <Line />
    </CacheProvider>,
  );
  // Emotion passes the selector first and the serialized style second, hence the index 1. By then
  // the bare number 1 has become `1px`.
  expect(insert.mock.calls[0]?.[1]).toMatchObject({ styles: 'width:1px;', name: expect.any(String) });
});

test('ui/navigation/FlowRouter.tsx, useHistoryIndex.ts: a flow within another one has its own history, which counts', async () => {
  // Both functions come from the first render whose effects ran. `getIndex` therefore has to read
  // the history when it is called: a number kept from rendering would still be 0 after the step to
  // `/next`.
  const { navigate, getIndex } = await runHook(
    () => ({ navigate: useNavigate(), getIndex: useHistoryIndex() }),
    (page) => (
      <FlowRouter>
        <FlowRouter>{page}</FlowRouter>
      </FlowRouter>
    ),
  );
  expect(getIndex()).toBe(0);
  navigate('/next');
  expect(getIndex()).toBe(1);
});

test('features/login/app/PageVisit.tsx: every way to another page leads through the navigator in the context', async () => {
  const ways = { push: vi.fn(), replace: vi.fn(), go: vi.fn() };
  const navigate = await runHook(useNavigate, (page) => (
    <FlowRouter>
      <GuardedWays ways={ways}>{page}</GuardedWays>
    </FlowRouter>
  ));
  navigate('/next');
  navigate('/next', { replace: true });
  navigate(-1);
  // A path leads to `push`, the same with `replace: true` to `replace`, and a number to `go`.
  // Exactly one call each means that none went around the context or took another's way.
  for (const way of Object.values(ways)) expect(way).toHaveBeenCalledOnce();
});

/**
 * Lays `ways` over the navigator of the router around it. They are spread last, so they win, and
 * what they don't name stays. It needs a router above it, since the context holds nothing without
 * one.
 */
function GuardedWays({ ways, children }: { ways: object; children: ReactNode }) {
  const navigation = useContext(UNSAFE_NavigationContext);
  const navigator = { ...navigation.navigator, ...ways };
  return <UNSAFE_NavigationContext value={{ ...navigation, navigator }}>{children}</UNSAFE_NavigationContext>;
}

test('ui/theme/theme.ts: the toolkit’s controls look for their theme in ours, and lie in the layers that it names', () => {
  const controlTheme = {};
  // Set before the theme is built, and compared by identity below: an equal copy under `THEME_ID`
  // would not do.
  setControlThemeBuilder(() => controlTheme);
  const theme = buildTheme('mobile', 'ltr');
  expect(Reflect.get(theme, controls.THEME_ID)).toBe(controlTheme);
  // Each layer that our theme names must have the same number in the toolkit's default theme,
  // which may have more layers than ours.
  expect(controls.createTheme().zIndex).toMatchObject(theme.zIndex);
});

test('styles name no class that the toolkit’s controls don’t have', () => {
  const exports: Record<string, unknown> = { ...controls, ...pickers };
  // Objects such as `buttonClasses` map a part to its full class, `root` to `MuiButton-root`, so
  // their values are the names to check against.
  const lists = Object.keys(exports).filter((name) => name.endsWith('Classes'));
  const classes = lists.flatMap((name) => Object.values(exports[name] as Record<string, string>));
  const unknown = listSourceFiles('src').flatMap((file) => {
    // From `.MuiButton-root` this takes what follows the dot. The capital after `Mui` is required,
    // so states such as `Mui-disabled` are not checked. A file without a match gives null, hence
    // the empty list.
    const named = readFileSync(file, 'utf8').match(/(?<=\.)Mui[A-Z]\w*-\w+/g) ?? [];
    return named.filter((name) => !classes.includes(name)).map((name) => `${file}: ${name}`);
  });
  expect(unknown).toEqual([]);
});

test('ui/dialogs/closeTopLayer.ts: what lies behind a dialog fades by a style of its own', () => {
  // Rendered closed, so the faded state is in the markup at once. The opacity has to come first in
  // the attribute for this to match.
  expect(renderToStaticMarkup(<controls.Backdrop open={false} />)).toContain('style="opacity:0');
});

test('shell/SnackbarService.tsx: a message has a class for its kind', () => {
  const message = renderToStaticMarkup(
    <MaterialDesignContent
      id={1}
      variant="warning"
      anchorOrigin={{ vertical: 'top', horizontal: 'center' }}
      persist={false}
      hideIconVariant
      iconVariant={{}}
      style={{}}
    />,
  );
  expect(message).toContain('notistack-MuiContent notistack-MuiContent-warning');
});

test('features/messenger/chat/sendbird/rebuildText.ts: the client sends a message again that it did not make', () => {
  const modules = [new GroupChannelModule(), new MessageModule()] as const;
  // `init` alone opens no connection, so the test needs no network.
  const client = SendbirdChat.init({ appId: 'app', modules: [...modules], localCacheEnabled: false });
  const content = { message: 'On my way', customType: '' };
  const message = rebuildText(client.message, { url: 'team', userId: 'luis', requestId: 'first', content });
  expect(message.isUserMessage()).toBe(true);
  // What goes in as `requestId` comes back as `reqId`, and `isResendable` is the client's own word
  // on whether it can send the message again.
  expect(message).toMatchObject({ reqId: 'first', message: 'On my way', isResendable: true });
});

test('scripts/unit.ts: the test runner says in these words that a browser has died', () => {
  const runner = 'node_modules/vitest/dist/chunks/';
  // Names of chunks can change with a release, so all files there are searched. The path counts
  // from the working directory, which has to be the project's root.
  const files = readdirSync(runner).map((name) => readFileSync(runner + name, 'utf8'));
  expect(files.some((code) => code.includes('new Error(`Failed to run the test '))).toBe(true);
});

/** What a hook gives in a component that draws nothing, once its effects run: so much of a page is enough for React. */
function runHook<Result>(hook: () => Result, surround: (component: ReactNode) => ReactNode) {
  // React accepts a container by its `nodeType`, 1 for an element, and listens for events on it
  // and on its document: hence the real `EventTarget` and the empty `addEventListener`.
  class Element extends EventTarget {
    nodeType = 1;
    tagName = 'DIV';
    ownerDocument = { defaultView: globalThis, addEventListener() {} };
  }
  // Before React changes a page, it tests the focused element against the window's
  // `HTMLIFrameElement`, which throws unless that is a constructor. These globals stay for the
  // tests that follow.
  Object.assign(globalThis, { window: globalThis, HTMLIFrameElement: Element });
  // Only the first result counts, as a promise settles once. An error that no boundary catches
  // rejects it; where effects never run, it stays pending.
  return new Promise<Result>((resolve, reject) => {
    const component = <Runner hook={hook} onResult={resolve} />;
    createRoot(new Element() as never, { onUncaughtError: reject }).render(surround(component));
  });
}

function Runner<Result>({ hook, onResult }: { hook: () => Result; onResult: (result: Result) => void }) {
  const result = hook();
  // A hook that throws leaves before this line, so a render that has to wait reports nothing.
  // Without a dependency list, the effect runs after each finished render.
  useEffect(() => onResult(result));
  return null;
}
