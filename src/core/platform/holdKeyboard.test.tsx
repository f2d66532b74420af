import { useState } from 'react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { holdKeyboard } from './holdKeyboard';

function LateField() {
  const [isOpen, setIsOpen] = useState(false);
  const [text, setText] = useState('');
  function open() {
    holdKeyboard('text');
    // Long enough after the tap that the field's own focus no longer belongs to it.
    setTimeout(() => setIsOpen(true), 300);
  }
  return isOpen ? (
    // biome-ignore lint/a11y/noAutofocus: it is what this is about.
    <input autoFocus value={text} onChange={(event) => setText(event.target.value)} />
  ) : (
    <button type="button" onClick={open}>
      Write
    </button>
  );
}

test('a field that comes after the tap has the focus during it, and all that is typed from then on', async () => {
  const screen = await render(<LateField />);
  const button = screen.getByRole('button').element() as HTMLElement;
  // `click()` runs the handler before it returns, so the focus can be checked without a wait.
  button.click();
  expect(document.activeElement).toBeInstanceOf(HTMLInputElement);
  await userEvent.keyboard('He');
  await expect.element(screen.getByRole('textbox')).toHaveValue('He');
  await userEvent.keyboard('y');
  await expect.element(screen.getByRole('textbox')).toHaveValue('Hey');
  expect(document.querySelectorAll('input')).toHaveLength(1);
});
