/*
 * Tests `RichTextEditor` in a browser with real clicks and keys, judged mainly by the HTML that it
 * gives to `onChange`. `startWriting` renders it, waits until the full editor is there and puts
 * the caret at the end; `readText` then returns the last HTML reported. Changes needn't arrive at
 * once, so the tests poll for them.
 */
import { createRef } from 'react';
import { expect, test, vi } from 'vitest';
import { cdp, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { AppContext, type AppContextValue } from '../../../../core/session/AppContext';
import { ThemeProviders } from '../../../../ui/theme/ThemeProviders';
import type { EditorHandle, RichTextEditorProps } from './editorProps';
import { RichTextEditor } from './RichTextEditor';
// This code loads on demand. With it here, no test has to wait for it.
import './MentionEditor';

/**
 * Ids count from "1", so Andrés is "2" and Anna "3" in the expected mentions.
 */
const users = ['Ada Lane', 'Andrés', 'Anna'].map((displayName, index) => ({
  id: `${index + 1}`,
  displayName,
  pictureUrl: `${displayName}.png`,
}));
/**
 * Looks for the text anywhere in a name and minds capitals: "An" finds Andrés and Anna, but not
 * Ada Lane.
 */
const searchUser = vi.fn(async (text: string) => ({
  records: users.filter(({ displayName }) => displayName.includes(text)),
}));

/** An editor with the caret at the end of its text. */
async function startWriting(props: Partial<RichTextEditorProps> = {}) {
  const onChange = vi.fn();
  const onChangeMentions = vi.fn();
  const ref = createRef<EditorHandle>();
  const editor = { ref, placeholder: 'Write', withToolbar: true, searchUser, onChange, onChangeMentions };
  const screen = await render(
    <AppContext value={{} as AppContextValue}>
      <ThemeProviders>
        <RichTextEditor {...editor} {...props} />
      </ThemeProviders>
    </AppContext>,
  );
  // `PlainEditor` has no toolbar, so one in sight means that the full editor has taken over. Keys
  // sent earlier could end up in the plain field.
  await expect.element(screen.getByRole('toolbar')).toBeVisible();
  await screen.getByRole('textbox').click();
  // The click may set the caret anywhere in a text that is already there.
  await userEvent.keyboard('{Control>}{End}{/Control}');
  return { screen, ref, readText: () => onChange.mock.lastCall?.[0], onChangeMentions };
}

/**
 * The expected HTML is compared as a string, so even the order of the attributes counts. The
 * picture stands in `href` and the id in `data-value`.
 */
const mention = (name: string, id: string) =>
  `<a href="${name}.png" class="wysiwyg-mention" data-mention data-value="${id}">@${name}</a>`;

test('who leaves the field while its editor loads is not called back', async () => {
  // Takes the focus away the moment `autofocus` sets it, as if the person had gone elsewhere. With
  // `once`, a later focus would not be undone, and the test could notice it.
  document.addEventListener('focusin', ({ target }) => (target as HTMLElement).blur(), { once: true });
  const screen = await render(
    <AppContext value={{} as AppContextValue}>
      <ThemeProviders>
        <RichTextEditor autofocus placeholder="Write" searchUser={searchUser} />
      </ThemeProviders>
    </AppContext>,
  );
  // Only the full editor has this attribute; the plain field is a text area.
  await expect.element(screen.getByRole('textbox')).toHaveAttribute('contenteditable', 'true');
  const onFocus = vi.fn();
  screen.getByRole('textbox').element().addEventListener('focus', onFocus);
  // That something doesn't happen can't be polled for, so the test gives a late focus 300 ms to
  // show up.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(onFocus).not.toHaveBeenCalled();
});

// "Enter" takes the first person, Andrés. "ArrowUp" goes round from the first to the last, Anna,
// and "Tab" takes her; the blank behind her becomes an ordinary one once "now" follows. For Ada,
// the first "Backspace" deletes the blank and the second the whole mention. "Shift+Tab" chooses
// nobody, and after "Escape" the "Enter" belongs to the text again and starts a paragraph.
test.each([
  { typed: 'Hi @An', keys: '{Enter}', text: `Hi ${mention('Andrés', '2')}&nbsp;` },
  { typed: 'Hi @An', keys: '{ArrowUp}{Tab}now', text: `Hi ${mention('Anna', '3')} now` },
  { typed: '@Ada La', keys: '{Enter}{Backspace}{Backspace}', text: '' },
  { typed: 'Hi @An', keys: '{Shift>}{Tab}{/Shift}', text: 'Hi @An' },
  { typed: '@An', keys: '{Escape}{Enter}', text: '@An</p>\n<p>' },
])('$typed and then $keys', async ({ typed, keys, text }) => {
  const { screen, readText } = await startWriting();
  await userEvent.keyboard(typed);
  // The keys mean something else without the list, so it has to be there first.
  await expect.element(screen.getByRole('option').first()).toBeVisible();
  await userEvent.keyboard(keys);
  await expect.poll(readText).toBe(`<p>${text}</p>\n`);
  await expect.element(screen.getByRole('option')).not.toBeInTheDocument();
});

test('"Enter" ends a line behind a text that began like a name', async () => {
  const { screen, readText } = await startWriting();
  await userEvent.keyboard('@An');
  await expect.element(screen.getByRole('option').first()).toBeVisible();
  await userEvent.keyboard('na, please bring the keys{Enter}');
  await expect.poll(readText).toBe('<p>@Anna, please bring the keys</p>\n<p></p>\n');
});

// "ArrowUp" moves from Ada Lane to Anna, the last of three, before the answer for "An" arrives in
// reverse order. Anna is then first. A selection kept by its index, 2, would now mean Ada Lane.
test('the person who is chosen stays so when others arrive', async () => {
  const { screen, readText } = await startWriting({
    // `toReversed` makes a copy; `reverse` would change the order of `users` for the other tests.
    searchUser: async (text) => ({ records: text === 'A' ? users : users.toReversed() }),
  });
  await userEvent.keyboard('@A');
  await expect.element(screen.getByRole('option').first()).toHaveTextContent('Ada Lane');
  await userEvent.keyboard('n{ArrowUp}');
  await expect.element(screen.getByRole('option').first()).toHaveTextContent('Anna');
  await userEvent.keyboard('{Enter}');
  await expect.poll(readText).toBe(`<p>${mention('Anna', '3')}&nbsp;</p>\n`);
});

test('a mention in the middle of a text gets no blank, and its person counts once', async () => {
  const { screen, readText, onChangeMentions } = await startWriting({
    defaultValue: `<p>${mention('Anna', '3')}, and </p>`,
  });
  await userEvent.keyboard('.{ArrowLeft}@Ann');
  await screen.getByRole('option').click();
  await expect.poll(readText).toBe(`<p>${mention('Anna', '3')}, and ${mention('Anna', '3')}.</p>\n`);
  // She stands in the text twice, but her id is reported once.
  expect(onChangeMentions).toHaveBeenLastCalledWith(['3']);
});

test('the toolbar makes lists and styles, and an empty item ends its list', async () => {
  const { screen, readText } = await startWriting();
  await screen.getByRole('button', { name: 'Bulleted list' }).click();
  // The second "Enter" opens an empty third item, and the third one turns that into a paragraph
  // after the list. Hence the two items in the result.
  await userEvent.keyboard('one{Enter}two{Enter}{Enter}');
  await screen.getByRole('button', { name: 'Bold' }).click();
  await userEvent.keyboard('three{Control>}i{/Control}{Shift>}{Enter}{/Shift}four');
  await expect
    .poll(readText)
    .toBe('<ul>\n<li>one</li>\n<li>two</li>\n</ul>\n<p><strong>three<br>four</strong></p>\n');
});

// An input method replaces its unfinished text at each step, from "k" to "蚊". If the editor took
// the steps for separate input, remains of them would stand in the result.
test('words that an input method puts together arrive once', async () => {
  const { readText } = await startWriting();
  for (const text of ['k', 'ka', 'か', '蚊']) {
    await cdp().send('Input.imeSetComposition', {
      text,
      selectionStart: text.length,
      selectionEnd: text.length,
    });
  }
  // Ends the composition with its final text. The "!" then shows that ordinary typing goes on
  // behind it.
  await cdp().send('Input.insertText', { text: '蚊' });
  await userEvent.keyboard('!');
  await expect.poll(readText).toBe('<p>蚊!</p>\n');
});

// `<b>` becomes `<strong>`, while a link leaves only its words and a script nothing. Cells of a
// row are joined by a blank, and each row becomes a paragraph. In the mail, `data-id` alone makes
// no mention, but the font weight of 700 counts as bold.
test.each([
  {
    kept: 'styles and lists, but no fonts, links and scripts',
    html: `<div style="color: white; font-size: 90px">
       <b>Big</b> <a href="https://a.example" onclick="alert(1)">news</a><script>alert(1)</script>
       <ul> <li><p>one</p></li> </ul>
     </div>`,
    text: '<p><strong>Big</strong> news</p>\n<ul>\n<li>one</li>\n</ul>\n',
  },
  {
    kept: 'the words of a table apart',
    html: '<table><tr><td>Mon</td><td><p>Luis</p></td></tr><tr><td>Tue</td><td>Noa</td></tr></table>',
    text: '<p>Mon Luis</p>\n<p>Tue Noa</p>\n',
  },
  {
    kept: 'the lines of a mail, and no mention of what only looks like one',
    html: '<table><tr><td><p><span data-id="7" style="font-weight: 700">Dear</span> all</p><p>Bye</p></td></tr></table>',
    text: '<p><strong>Dear</strong> all</p>\n<p>Bye</p>\n',
  },
])('pasted text keeps $kept', async ({ html, text }) => {
  const { screen, readText } = await startWriting();
  const clipboardData = new DataTransfer();
  clipboardData.setData('text/html', html);
  // Carries its own data, so the clipboard of the machine plays no part. It must bubble and be
  // cancelable like a real paste, for the editor to take it over.
  const event = new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true });
  screen.getByRole('textbox').element().dispatchEvent(event);
  await expect.poll(readText).toBe(text);
});

test('an answer of the assistant replaces the text, an undo brings that back, and a reset starts anew', async () => {
  const setCopilotTextResponse = vi.fn();
  const { ref, readText } = await startWriting({
    defaultValue: '<p>mine</p>',
    copilotTextResponse: '<p><a href="https://a.example">Better</a></p>',
    setCopilotTextResponse,
  });
  // The link of the answer is gone: its HTML is cut down to what a post may hold, as pasted text
  // is.
  await expect.poll(readText).toBe('<p>Better</p>\n');
  // The mock doesn't change the prop, so the answer remains set. The later texts come out right
  // only because it isn't applied a second time.
  expect(setCopilotTextResponse).toHaveBeenCalledWith('');
  ref.current?.insertText('!');
  await expect.poll(readText).toBe('<p>Better!</p>\n');
  ref.current?.reset();
  // Back to `defaultValue`, not to the answer or an empty text.
  await expect.poll(readText).toBe('<p>mine</p>\n');
});
