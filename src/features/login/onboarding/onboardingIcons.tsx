/*
 * Four line icons for the onboarding pages, each a set of paths inside the shared Icon. The
 * caller's props are spread after strokeWidth, so a caller can override the line width as well as
 * pass a size, as TimeClockPinBox does.
 */
import { Icon, type IconProps } from '../../../ui/icons/Icon';

export const TimeCheckIcon = (props: IconProps) => (
  <Icon strokeWidth={1.7} {...props}>
    <path d="M21 12a9 9 0 1 1-4-7.5" />
    <path d="m8.5 11.5 3.2 3.200L21 5.5" />
  </Icon>
);

export const SpeechBubblesIcon = (props: IconProps) => (
  <Icon strokeWidth={1.7} {...props}>
    <path d="M3 4h12v8H8l-3 3v-3H3Z" />
    <path d="M18 9h3v8h-2v3l-3-3h-6v-2" />
  </Icon>
);

export const BellIcon = (props: IconProps) => (
  <Icon strokeWidth={1.7} {...props}>
    <path d="M6 16V11a6 6 0 0 1 12 0v5l1.5 2h-15ZM10 21h4M12 5V3" />
  </Icon>
);

export const TapIcon = (props: IconProps) => (
  <Icon strokeWidth={1.5} {...props}>
    <path d="M9 13V6a1.5 1.5 0 0 1 3 0v5l5 1.500a2 2 0 0 1 1.5 2.300L17.5 21H10l-4-5.500a1.4 1.4 0 0 1 2-2Z" />
    <path d="M6.5 8a4.5 4.5 0 1 1 8 0" />
  </Icon>
);
