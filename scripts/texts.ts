/**
 * The translator's command.
 *
 *   npm run texts                    what is left, a line a locale
 *   npm run texts pl                 the next sheet of what "pl" lacks, some 300 texts
 *   npm run texts pl answers.tsv     takes the answers, and says which it refuses
 *   npm run texts pl names.json      takes a list of names from elsewhere, { "timezone:Africa/Accra": "Akra", … }
 *
 * A sheet has each English text once: "keys ⇥ English ⇥ = what the language says already for the same English".
 * An answer is "key ⇥ text", or "key ⇥ =" where the proposal is right here, too. The order of lines means nothing.
 *
 *   op:back, ta:back ⇥ Back ⇥ = Wstecz                op:back ⇥ =
 *   op:note, ta:note ⇥ Note                           op:note ⇥ Notatka
 *                                                     ta:note ⇥ Uwaga
 *   add-new-district ⇥ Add new district               add-new-district ⇥ Dodaj okręg
 *
 * - One answer fills all keys of its line; a key that needs another text gets a line of its own.
 * - "\n" is a new line. Blanks at the ends need no care: they come from the English text.
 * - What is refused stays as it was, and stands on the next sheet if it is still missing.
 * - A text that is there already is changed by the same answer, for the keys that it names: "ta:back, op:back ⇥ Wróć".
 *   Where the same English text keeps the old words, the command names the keys.
 * - A long key stands there by its last part, where that is enough. The whole key is always right.
 *
 * So: print a sheet, write its answers into one file, hand them in, print the next.
 */
import { readFileSync } from 'node:fs';
import { TRANSLATED_LOCALES } from '../src/i18n/languages.ts';
import { listShownKeys } from './listShownKeys.ts';
import { readOriginals, readTexts, writeTexts } from './localeTables.ts';
import { readAnswers, readNames, takeAnswers } from './textAnswers.ts';
import { findFaults } from './textFaults.ts';
import { listMissing, writeSheet } from './textSheet.ts';

const [code, file] = process.argv.slice(2);

if (code && !TRANSLATED_LOCALES.includes(code)) throw new Error(`Nobody translates "${code}"`);
if (!code) print(TRANSLATED_LOCALES.map(describeLocale));
else if (!file) print([...writeSheet(code), describeLocale(code)]);
else {
  const read = file.endsWith('.json') ? readNames : readAnswers;
  const { texts, remarks } = takeAnswers(code, read(readFileSync(file, 'utf8')));
  writeTexts(code, texts);
  print([...remarks, describeLocale(code)]);
}

function describeLocale(locale: string) {
  const originals = readOriginals();
  const missing = listMissing(locale);
  const shown = listShownKeys();
  const onScreen = missing.filter((key) => shown.has(key)).length;
  const faults = [...readTexts(locale)].flatMap(([key, text]) =>
    findFaults(locale, text, originals.get(key) ?? ''),
  );
  return `${locale.padEnd(8)}${onScreen} on screen left, ${missing.length} in all, ${faults.length} faults`;
}

function print(lines: string[]) {
  // biome-ignore lint/suspicious/noConsole: the list is what the command is for.
  console.log(lines.join('\n'));
}
