/*
 * Taps through the link in a small host component, with an API that the tests can make fail and
 * whose requests they can count. The host passes the link a text and its locale, and shows
 * whatever HTML the link hands back in place of the text. The tests follow that exchange when a
 * translation fails, is closed and opened again, or loses its text, and check when a link appears
 * and how it names the language.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { renderInApp } from '../../../../../dev/api/renderInApp';
import { tap } from '../../../../../dev/api/tap';
import { CommunicationModule } from '../../../../core/messaging/consentLock';
import { startTexts } from '../../../../i18n/startTexts';
import { PageSection } from '../../../../ui/layout/PageSection';
import { TranslationCategory } from '../writingHelpVocabulary';
import { TranslateLink } from './TranslateLink';

/**
 * An `output` has the role `status` by itself, which is how the tests find it. It prints the HTML
 * as plain text, so the expected strings contain the tags.
 */
function Note({ locale }: { locale: string }) {
  // Empty means no translation, and the text shows instead. The setter stays the same between
  // renders, as the link's effect needs: a new function each time would make it clear and hand
  // over the translation again.
  const [translation, setTranslation] = useState('');
  // The emoji lies beyond Latin-1, which plain `btoa` refuses, so the text comes back whole only
  // if its encoding keeps Unicode.
  const [text, setText] = useState('<p>Schöne Grüße 🥐</p>');
  const category = TranslationCategory.Newsfeed;
  return (
    <>
      <output>{translation || text}</output>
      <TranslateLink
        {...{ text, locale, translationCategory: category, onTranslateViewChange: setTranslation }}
      />
      <input aria-label="Text" value={text} onChange={({ target }) => setText(target.value)} />
    </>
  );
}

/**
 * The last paragraph gives a test something to wait for when it expects no link.
 */
const showNote = (locale: string) =>
  renderInApp(
    <PageSection consentModule={CommunicationModule.Newsfeed}>
      <Note locale={locale} />
      <p>The end</p>
    </PageSection>,
  );

test('a translation that breaks off gives way to the text, and the next tap asks again, once', async () => {
  const { api, screen } = await showNote('de_DE');
  const tapLink = (name: string) => tap(screen.getByRole('button', { name }));
  // A function, so that it counts the requests made up to the moment of the call.
  const requests = () => api.requests.filter(({ path }) => path === 'copilot/createSession');
  // Early enough after rendering, since nothing is asked before the tap.
  api.conditions = ['500@copilot'];
  await tapLink('Translate to English');
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  await expect.element(screen.getByRole('status').first()).toHaveTextContent('Schöne Grüße 🥐');

  api.conditions = [];
  // The failure raised `attempt` from 1 to 2. That number is part of the query's argument, so the
  // failed reply in the cache doesn't answer this tap.
  await tapLink('Translate to English');
  await expect.element(screen.getByText('🌍 <p>Schöne Grüße 🥐</p>')).toBeVisible();
  await tapLink('See original');
  await tapLink('Translate to English');
  await expect.element(screen.getByText('🌍 <p>Schöne Grüße 🥐</p>')).toBeVisible();
  // Attempt 1 failed and attempt 2 succeeded. The last opening repeats the argument of attempt 2
  // and is served from the cache.
  expect(requests()).toHaveLength(2);
});

test('a text that changes while its translation is open shows as it is now', async () => {
  const { screen } = await showNote('de_DE');
  await tap(screen.getByRole('button', { name: 'Translate to English' }));
  await expect.element(screen.getByText('🌍 <p>Schöne Grüße 🥐</p>')).toBeVisible();
  // The text is also the key of the offered link. A new text unmounts the old link, whose cleanup
  // hands over an empty translation, and the new one starts untapped.
  await screen.getByLabelText('Text').fill('Guten Morgen');
  await expect.element(screen.getByRole('status').first()).toHaveTextContent('Guten Morgen');
  await expect.element(screen.getByRole('button', { name: 'Translate to English' })).toBeVisible();
});

test('a text in the language of the reader needs no translation', async () => {
  const { screen } = await showNote('en_GB');
  // The check for buttons below doesn't retry, and on a page still empty it would pass for the
  // wrong reason.
  await expect.element(screen.getByText('The end')).toBeVisible();
  expect(screen.getByRole('button').elements()).toEqual([]);
});

test.each([
  { reader: 'ru_RU', link: 'Перевести на русский' },
  // Browsers know this one as "Haitian Creole".
  { reader: 'ht_HT', link: 'Tradui an kreyòl ayisyen' },
])('a link names the language $reader in itself, without its country', async ({ reader, link }) => {
  // Comes before rendering, because the link reads the current language while it renders.
  await startTexts(reader);
  const { screen } = await showNote('de_DE');
  // Without `exact`, a longer name with the country behind it would match as well.
  await expect.element(screen.getByRole('button', { name: link, exact: true })).toBeVisible();
});
