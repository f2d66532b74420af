/*
 * Draws the toolbar-style icons for bold, italic, underline and lists, each from a single path
 * given to one shared function.
 */
import { Icon, type IconProps } from '../../../../ui/icons/Icon';

/**
 * The caller's props come after the size, so a `size` among them replaces 20.
 */
const drawIcon = (path: string) => (props: IconProps) => (
  <Icon size={20} {...props}>
    <path d={path} />
  </Icon>
);

export const BoldIcon = drawIcon('M7 5h6a3.5 3.5 0 0 1 0 7H7zM7 12h7a3.5 3.5 0 0 1 0 7H7z');
export const ItalicIcon = drawIcon('M10 5h7M7 19h7M14 5l-4 14');
export const UnderlineIcon = drawIcon('M7 4v7a5 5 0 0 0 10 0V4M6 20h12');
export const BulletedListIcon = drawIcon('M9 6h11M9 12h11M9 18h11M4.5 6h.01M4.5 12h.01M4.5 18h.01');
export const NumberedListIcon = drawIcon(
  'M10 6h10M10 12h10M10 18h10M4 4l1.5-.5V8M3.7 15.2c.3-1 2.3-1 2.3.3 0 1-2.3 1.7-2.3 3.5H6',
);
