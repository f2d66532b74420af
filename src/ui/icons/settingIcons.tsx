/*
 * Maps names to icon components, so that an icon can be picked by its key.
 */
import { Icon, type IconProps } from './Icon';

/**
 * Spread before the props in each icon, so a caller can still change the size or the colour.
 */
const look = { size: 36, color: '#0048A9' };

export const settingIcons = {
  Wrench: (props: IconProps) => (
    <Icon {...look} {...props}>
      <path d="M20 7.5a5 5 0 0 1-6.6 4.7l-6.8 6.8a1.8 1.8 0 0 1-2.6-2.6l6.8-6.8A5 5 0 0 1 16.5 4l-3 3 3.5 3.5Z" />
    </Icon>
  ),
  Bell: (props: IconProps) => (
    <Icon {...look} {...props}>
      <path d="M6 17V10.5a6 6 0 0 1 12 0V17l2 1.5H4ZM10 21.5h4M12 4.5V3" />
    </Icon>
  ),
  Key: (props: IconProps) => (
    <Icon {...look} {...props}>
      <circle cx="8" cy="16" r="4.5" />
      <path d="M11.5 12.5 20 4M17 7l2.5 2.5" />
    </Icon>
  ),
};
