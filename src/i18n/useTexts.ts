import type { i18n as I18n, TFunction } from 'i18next';
import { useSyncExternalStore } from 'react';
import { extractFromKey, i18n } from './i18n';
import type { TextKey } from './textKeys';

/** The editor offers the English keys. Others may come from a server; `npm run check` finds misspelt ones. */
type FindText<Own extends string> = TFunction &
  ((key: TextKey<Own> | (string & {}), options?: Record<string, unknown>) => string);

interface Texts<Own extends string> {
  t: FindText<Own>;
  i18n: I18n;
}

/** The texts of the current language, by namespace. All screens share them. */
const found = new Map<string, Texts<string>>();
const loads = new Map<string, Promise<unknown>>();

i18n.on('languageChanged', () => found.clear());

/**
 * The texts of a screen: `const { t } = useTexts('feed')`. Keys of another namespace are written with its
 * name ("global:cancel"). The screen waits until its texts are there.
 */
export function useTexts<Own extends string = 'global'>(namespace?: Own | Own[]) {
  const name = [namespace ?? []].flat()[0] || 'global';
  // Thrown to React, which waits for it. `use` would have to be called at every drawing.
  if (!found.has(name) && !i18n.hasLoadedNamespace(name)) throw load(name);
  return useSyncExternalStore(followLanguage, () => findTexts(name)) as Texts<Own>;
}

function load(namespace: string) {
  const promise = loads.get(namespace) ?? i18n.loadNamespaces(namespace);
  loads.set(namespace, promise);
  return promise;
}

function followLanguage(follow: () => void) {
  i18n.on('languageChanged', follow);
  return () => i18n.off('languageChanged', follow);
}

function findTexts(namespace: string) {
  const texts = found.get(namespace) ?? { t: writeFindText(namespace), i18n };
  found.set(namespace, texts);
  return texts;
}

/** Takes most texts as they stand in the table. The runtime would look for plurals and values in each of them. */
function writeFindText(ns: string) {
  const { language } = i18n;
  const findAny = i18n.getFixedT(language, ns);
  const find = (key: string, ...options: []) => {
    const text = options.length || !key ? undefined : findPlainText(language, ns, key);
    return text || findAny(key, ...options);
  };
  return Object.assign(find, findAny) as FindText<string>;
}

function findPlainText(language: string, ns: string, text: string) {
  const { key, namespaces } = extractFromKey(text, { ns });
  const entry = i18n.getResource(language, namespaces[0] ?? ns, key);
  return typeof entry === 'string' && !/\{\{|\$t\(/.test(entry) ? entry : undefined;
}
