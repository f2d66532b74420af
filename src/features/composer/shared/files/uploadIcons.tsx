/*
 * Draws the three upload icons on the shared `Icon`, with one colour and one line width for all.
 */
import { Icon, type IconProps } from '../../../../ui/icons/Icon';

/**
 * Each icon spreads this before its own props, so a caller can still replace the colour or the
 * width.
 */
const look = { color: '#42474B', strokeWidth: 1.75 };

export function PhotoUploadIcon(props: IconProps) {
  return (
    <Icon {...look} {...props}>
      <path d="M4 5h16v14H4zM4 16l5-5 4 4 3-3 4 4M15.5 9h.01" />
    </Icon>
  );
}

export function VideoUploadIcon(props: IconProps) {
  return (
    <Icon {...look} {...props}>
      <path d="M3 6.5h12v11H3zM15 10.5l6-3.5v10l-6-3.5" />
    </Icon>
  );
}

/** A paper clip. */
export function FileUploadIcon(props: IconProps) {
  return (
    <Icon {...look} {...props}>
      <path d="m20 11.5-8.2 8.2a5 5 0 0 1-7-7l8.2-8.2a3.3 3.3 0 0 1 4.7 4.7l-8.2 8.2a1.6 1.6 0 0 1-2.3-2.3l7.5-7.6" />
    </Icon>
  );
}
