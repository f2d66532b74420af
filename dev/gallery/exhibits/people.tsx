/*
 * Shows avatars in a row of sizes, then in a row of special cases: a name that starts with an
 * emoji, no source at all, a picture path with and without a name beside it, and children in place
 * of a person.
 */
import { CheckMarkIcon } from '../../../src/ui/icons/CheckMarkIcon';
import { AvatarCornerSlot } from '../../../src/ui/people/AvatarCornerSlot';
import { InitialsAvatar } from '../../../src/ui/people/InitialsAvatar';
import { Row } from './Row';

const ada = { firstName: 'Ada', lastName: 'Moreau' };

export const exhibits = {
  // `as const` keeps the sizes as literal types; a plain array would widen them to `string`. The
  // relative box around the last avatar is the frame for an absolutely positioned corner.
  InitialsAvatar: () => (
    <>
      <Row>
        {(['xxxs', 'xxs', 'xs', 'small', 'regular', 'large', 'xl'] as const).map((size) => (
          <InitialsAvatar key={size} src={ada} size={size} />
        ))}
      </Row>
      <Row>
        <InitialsAvatar src={{ firstName: '🎉Zoë', lastName: 'Žák' }} badge />
        <InitialsAvatar src={ada} availability="A" />
        <InitialsAvatar src={ada} availability="UA" bgColor="#774EAE" />
        <InitialsAvatar />
        <InitialsAvatar src={{ ...ada, pictureUrl: '/gone.jpg' }} />
        <InitialsAvatar src="/gone.jpg" alt="Ada de Moreau" />
        <InitialsAvatar>+3</InitialsAvatar>
        <div style={{ position: 'relative' }}>
          <InitialsAvatar src={ada} />
          <AvatarCornerSlot>
            <CheckMarkIcon />
          </AvatarCornerSlot>
        </div>
      </Row>
    </>
  ),
};
