/*
 * Draws the assistant's icons as paths inside the shared Icon. Where a component has defaults and
 * takes further props, these are spread last, so a caller can override size, colour or fill. The
 * avatar accepts just a size and an id and keeps its colour. The filled thumbs build on the
 * outlined ones.
 */
import { Icon, type IconProps } from '../../../ui/icons/Icon';
import { COPILOT_COLOR } from './copilotVocabulary';

const LARGE_STAR = 'M10 6.5 11.8 11.2 16.5 13 11.8 14.8 10 19.5 8.2 14.8 3.5 13 8.2 11.2Z';
/**
 * Two stars in one path: one 6 wide around 18,5.5 and one 5 wide around 18.5,18.5.
 */
const SMALL_STARS =
  'M18 2.5 18.9 4.6 21 5.5 18.9 6.4 18 8.5 17.1 6.4 15 5.5 17.1 4.6ZM18.5 16 19.2 17.8 21 18.5 19.2 19.2 18.5 21 17.8 19.2 16 18.5 17.8 17.8Z';
const THUMB =
  'M7 21V10l4.5-7.5c1.6 0 2.4 1.1 2.2 2.6L13 9h6.2a1.8 1.8 0 0 1 1.8 2.2l-1.7 8A2.3 2.3 0 0 1 17 21ZM3 10.5h4V21H3Z';

/** Three stars. */
export function AutoAwesomeOutlined(props: IconProps) {
  return (
    <Icon strokeWidth={1.5} {...props}>
      <path d={LARGE_STAR} />
      <path d={SMALL_STARS} fill="currentColor" stroke="none" />
    </Icon>
  );
}

/** The stars before the label of a button. */
export function CopilotIcon({ confirm, ...props }: IconProps & { confirm?: boolean }) {
  const color = confirm ? '#fff' : COPILOT_COLOR;
  // A style from the caller replaces this object as a whole, so the gap of 8 before the label is
  // lost unless it is given again.
  return <AutoAwesomeOutlined color={color} style={{ marginInlineEnd: 8 }} {...props} />;
}

/** The assistant's face. */
export function CopilotAvatarIcon({ size = 26, id }: { size?: number; id?: string }) {
  return <AutoAwesomeOutlined size={size} id={id} color={COPILOT_COLOR} />;
}

export const ThumbUpOutlined = (props: IconProps) => (
  <Icon strokeWidth={1.5} {...props}>
    <path d={THUMB} />
  </Icon>
);

/**
 * The path sets no fill of its own that would override this one.
 */
export const ThumbUpAlt = (props: IconProps) => <ThumbUpOutlined fill="currentColor" {...props} />;

/**
 * Half a turn around 12,12 takes x,y to 24-x,24-y: the corner at 3,10.5 lands on 21,13.5. The
 * thumb therefore points down and its cuff changes sides, which a vertical mirroring wouldn't do.
 */
export const ThumbDownOffAltOutlined = (props: IconProps) => (
  <Icon strokeWidth={1.5} {...props}>
    <path d={THUMB} transform="rotate(180 12 12)" />
  </Icon>
);

export const ThumbDownAlt = (props: IconProps) => <ThumbDownOffAltOutlined fill="currentColor" {...props} />;

export const CopyIcon = (props: IconProps) => (
  <Icon {...props}>
    <path d="M8 8h12v13H8ZM16 8V3H4v13h4" />
  </Icon>
);

export const MicrophoneIcon = (props: IconProps) => (
  <Icon {...props}>
    <rect x="9" y="2.5" width="6" height="11" rx="3" />
    <path d="M5.5 11a6.5 6.5 0 0 0 13 0M12 17.5V21" />
  </Icon>
);

/** Moves something to the other side. */
export const SwapSidesIcon = (props: IconProps) => (
  <Icon {...props}>
    <path d="M4 8h16m-4-4 4 4-4 4M20 16H4m4-4-4 4 4 4" />
  </Icon>
);

/** Something can be chosen from a list. */
export const UpDownIcon = (props: IconProps) => (
  <Icon size={18} {...props}>
    <path d="m7 9 5-5 5 5M7 15l5 5 5-5" />
  </Icon>
);
