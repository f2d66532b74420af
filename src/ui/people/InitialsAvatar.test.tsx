/*
 * Renders two avatars in MUI's `AvatarGroup` and compares where their pictures lie.
 */
import AvatarGroup from '@mui/material/AvatarGroup';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { ThemeProviders } from '../theme/ThemeProviders';
import { InitialsAvatar } from './InitialsAvatar';

test('pictures overlap in a group, so that a name has room beside them', async () => {
  const screen = await render(
    <ThemeProviders>
      <AvatarGroup spacing={15}>
        <InitialsAvatar src={{ firstName: 'Ada', lastName: 'Moreau' }} size={30} />
        <InitialsAvatar src={{ firstName: 'Ben', lastName: 'Okafor' }} size={30} />
      </AvatarGroup>
    </ThemeProviders>,
  );
  // Neither person has a picture, but their initials are drawn as an image too, with the full name
  // as its description.
  const [ada, ben] = ['Ada Moreau', 'Ben Okafor'].map((name) =>
    screen.getByAltText(name).element().getBoundingClientRect(),
  );
  // Overlapping means that the second starts before the first ends.
  expect(ben?.left).toBeLessThan(ada?.right ?? 0);
});
