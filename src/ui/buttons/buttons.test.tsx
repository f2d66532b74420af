/*
 * Renders the button components side by side in a real browser and checks what sets them apart and
 * what they share. The cases cover which look wins when several flags are set, which buttons
 * submit a form, and whether a long label stays inside its button. They test computed styles,
 * events and measured widths, so they depend on the real theme.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ThemeProviders } from '../theme/ThemeProviders';
import { Button } from './Button';
import { ClassicBigButton } from './ClassicBigButton';
import { ClassicButton } from './ClassicButton';
import { LoadingActionButton } from './LoadingActionButton';
import { ThemedButton } from './ThemedButton';

const WHITE = 'rgb(255, 255, 255)';
/**
 * `#f9f9fa`, which `white` gives a `ClassicBigButton`.
 */
const PALE_GREY = 'rgb(249, 249, 250)';
const BLUE = 'rgb(79, 93, 186)';
/**
 * `#2AC769`, the contained `primary` at rest.
 */
const GREEN = 'rgb(42, 199, 105)';
const RED = 'rgb(208, 46, 46)';

// The first two rows have the same props and differ in the result: `Button` asks for the link look
// first, `ThemedButton` for the disabled one. `white` beats `purple` because its styles are spread
// last. The loading button names no colour, so it falls back to `primary`, and must keep that
// background although it is disabled.
test.each([
  { name: 'Button', button: <Button actionLink disabled label="Go" />, background: WHITE },
  { name: 'ThemedButton', button: <ThemedButton actionLink disabled label="Go" />, background: PALE_GREY },
  { name: 'Button', button: <Button primary outlined label="Go" />, background: BLUE },
  { name: 'ThemedButton', button: <ThemedButton primary actionLink label="Go" />, background: BLUE },
  { name: 'ClassicButton', button: <ClassicButton danger link plain label="Go" />, background: RED },
  {
    name: 'ClassicBigButton',
    button: (
      <ClassicBigButton white purple>
        Go
      </ClassicBigButton>
    ),
    background: PALE_GREY,
  },
  {
    name: 'LoadingActionButton',
    button: (
      <LoadingActionButton variant="contained" loading>
        Go
      </LoadingActionButton>
    ),
    background: GREEN,
  },
])('$name draws the first look of its own order ($background)', async ({ button, background }) => {
  const screen = await render(<ThemeProviders>{button}</ThemeProviders>);
  await expect.element(screen.getByRole('button')).toHaveStyle({ backgroundColor: background });
});

test('a form is submitted by the flat buttons, not by the classic ones, and never by one that is loading', async () => {
  // Cancels the real submission, which would make the browser leave the test page.
  const submit = vi.fn((event: { preventDefault: () => void }) => event.preventDefault());
  const screen = await render(
    <ThemeProviders>
      <form onSubmit={submit}>
        <Button label="Flat" />
        <ThemedButton label="Themed" />
        <ClassicButton label="Classic" />
        <ClassicBigButton>Big</ClassicBigButton>
        <ClassicBigButton type="submit" loading>
          Sign in
        </ClassicBigButton>
      </form>
    </ThemeProviders>,
  );
  for (const button of screen.getByRole('button').all()) await button.click();
  // Five presses, two submissions: Flat and Themed have no `type`, and a button in a form then
  // submits. Classic and Big set `type="button"`. "Sign in" is a submit button and not disabled,
  // but while loading its click handler prevents the default action.
  expect(submit).toHaveBeenCalledTimes(2);
});

test('a word that is longer than its button breaks, so that nobody has to guess the rest', async () => {
  // Has no space or hyphen to break at, so only `overflowWrap` can keep it within 150 pixels.
  const word = 'Benachrichtigungseinstellungen';
  const screen = await render(
    <ThemeProviders>
      <div style={{ width: 150 }}>
        <Button label={word} />
        <ThemedButton label={word} />
        <ClassicButton label={word} />
        <ClassicBigButton>{word}</ClassicBigButton>
        <LoadingActionButton>{word}</LoadingActionButton>
      </div>
    </ThemeProviders>,
  );
  // The first check fails when a button grows beyond its parent, the second when the button fits
  // but its text sticks out.
  for (const button of screen.getByRole('button').elements()) {
    expect(button.getBoundingClientRect().width).toBeLessThanOrEqual(150);
    expect(button.scrollWidth).toBeLessThanOrEqual(button.clientWidth);
  }
});
