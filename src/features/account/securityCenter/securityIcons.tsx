/*
 * Draws the icons for the sign-in methods and the devices, each as a few shapes inside the shared
 * Icon.
 */
import { Icon } from '../../../ui/icons/Icon';

/**
 * One colour for the whole set, so a change here reaches each icon.
 */
const COLOR = '#4F5DBA';

/** A shield over the dots of a code. */
export const TwoStepIcon = () => (
  <Icon color={COLOR}>
    <path d="M12 3 4.5 6v5.5c0 4.6 3.1 7.9 7.5 9.5 4.4-1.6 7.5-4.9 7.5-9.5V6Z" />
    <path d="M8.5 12h.01M12 12h.01M15.5 12h.01" strokeWidth={2.5} />
  </Icon>
);

/**
 * A padlock: the body, then the shackle and the keyhole in one path.
 */
export const PasswordIcon = () => (
  <Icon color={COLOR}>
    <rect x="5" y="10.5" width="14" height="9.5" rx="2" />
    <path d="M8 10.5V8a4 4 0 0 1 8 0v2.5M12 14.5v2" />
  </Icon>
);

export const PhoneDeviceIcon = () => (
  <Icon color={COLOR}>
    <rect x="7" y="3" width="10" height="18" rx="2" />
    <path d="M11 18h2" />
  </Icon>
);

/**
 * A screen on a stand.
 */
export const DesktopIcon = () => (
  <Icon color={COLOR}>
    <rect x="3" y="4.5" width="18" height="12" rx="2" />
    <path d="M9 20.5h6M12 16.5v4" />
  </Icon>
);
