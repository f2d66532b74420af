/*
 * Tables of colours, borders and shadows for buttons, with one entry for each value of the two
 * enums. They hold data only: turning an entry into CSS is left to the code that reads
 * `buttonLooks`. The two groups differ in shape: a modern entry names single values for rest,
 * hover and press, while a legacy one can also carry whole CSS fragments for a state. The `Record`
 * types make a style without an entry fail to compile.
 */
import type { CSSObject } from '@emotion/react';

export enum ButtonStyle {
  Disabled = 'disabled',
  Primary = 'primary',
  Outlined = 'outlined',
  Default = 'default',
  ActionLink = 'actionlink',
}

/**
 * The values, not the member names, are the keys of `legacyLooks`: `Plain` finds its look under
 * `outlinedOld`.
 */
export enum LegacyButtonStyle {
  Confirm = 'confirmOld',
  Action = 'actionOld',
  Primary = 'primaryOld',
  ActionLink = 'actionlinkOld',
  Plain = 'outlinedOld',
  Danger = 'DangerOld',
}

/** "Active" means hovered or pressed. A member that is missing leaves the property as it is at rest. */
interface ButtonLook {
  color: string;
  colorActive?: string;
  base: string;
  hover?: string;
  pressed?: string;
  border?: string;
  borderActive?: string;
  shadow?: string;
  shadowActive?: string;
}

/** `overrides` apply always, `hover`, `active` and `disabled` while the button is in that state. */
interface LegacyButtonLook {
  color?: string;
  /**
   * Can be a gradient, which CSS treats as an image: it fits `background`, but not
   * `background-color`.
   */
  base?: string;
  /**
   * A colour alone, such as `#4f5dba`. The `border` inside the CSS fragments below is the full
   * shorthand, `1px solid #4f5dba`.
   */
  border?: string;
  shadow?: string;
  overrides?: CSSObject;
  hover?: CSSObject;
  active?: CSSObject;
  disabled?: CSSObject;
}

const glow = '0 8px 16px 0 rgba(0, 126, 255, 0.16)';

/**
 * `disabled` repeats its resting colours for hover and press, so its look stays the same under the
 * pointer. `actionlink` gets there by leaving those members out.
 */
const modernLooks: Record<ButtonStyle, ButtonLook> = {
  disabled: {
    color: '#e8e8e8',
    colorActive: '#e8e8e8',
    base: '#f9f9fa',
    hover: '#f9f9fa',
    pressed: '#f9f9fa',
  },
  outlined: {
    color: '#4f5dba',
    colorActive: '#fff',
    base: '#fff',
    hover: '#4f5dba',
    pressed: '#4f5dba',
    border: '#4f5dba',
    borderActive: '#4f5dba',
  },
  default: {
    color: '#4f5dba',
    colorActive: '#4f5dba',
    base: '#fff',
    hover: 'rgba(79, 93, 186, 0.06)',
    pressed: 'rgba(79, 93, 186, 0.12)',
  },
  primary: {
    color: '#fff',
    colorActive: '#fff',
    base: '#4f5dba',
    hover: '#727dc8',
    pressed: '#046eef',
    shadow: glow,
    shadowActive: glow,
  },
  actionlink: { color: '#0087e3', base: '#fff' },
};

const highlight = 'inset 0 1px 0 1px rgba(255, 255, 255, 0.06)';
const restShadow = `0 1px 0 0 rgba(22, 29, 37, 0.1), ${highlight}`;
/**
 * Differs from `restShadow` in the blur of the outer shadow alone: 2 px instead of 0.
 */
const hoverShadow = `0 1px 2px 0 rgba(22, 29, 37, 0.1), ${highlight}`;

function gradient(top: string, bottom: string) {
  return `linear-gradient(to bottom, ${top}, ${bottom})`;
}

const blueHover: CSSObject = {
  background: gradient('#5b67c7', '#4856c0'),
  boxShadow: hoverShadow,
  border: '1px solid #3e4bb1',
};
/**
 * Sets no shadow: `primaryOld` adds `boxShadow: 'none'` to it, `actionOld` takes it as it is.
 */
const blueDisabled: CSSObject = { background: '#bec3e7', border: '1px solid #a7ade1' };

const legacyLooks: Record<LegacyButtonStyle, LegacyButtonLook> = {
  primaryOld: {
    base: gradient('#606fc7', '#5865c1'),
    shadow: restShadow,
    border: '#4f5dba',
    color: '#fff',
    hover: blueHover,
    active: {
      background: '#3e4bb1',
      boxShadow: 'inset 0 2px 1px 0 rgba(32, 46, 120, 0.54)',
      border: '1px solid #1f2b7a',
    },
    disabled: { ...blueDisabled, boxShadow: 'none' },
  },
  actionOld: {
    overrides: {
      background: gradient('#606fc7', '#5865c1'),
      boxShadow: restShadow,
      border: '1px solid #4f5dba',
      color: '#fff',
    },
    hover: blueHover,
    disabled: blueDisabled,
  },
  confirmOld: {
    color: '#fff',
    overrides: {
      background: gradient('#55b83d', '#4cb337'),
      boxShadow: restShadow,
      border: '1px solid #45ab2e',
    },
    hover: {
      background: gradient('#44b32e', '#39a324'),
      boxShadow: hoverShadow,
      border: '1px solid #379e23',
    },
    disabled: { background: '#a3d197', border: '1px solid #88ba7b', boxShadow: 'none' },
  },
  DangerOld: { base: '#D02E2E', border: '#D02E2E', color: '#fff' },
  actionlinkOld: {
    color: '#0087e3',
    base: 'transparent',
    border: 'transparent',
    hover: { textDecoration: 'underline' },
    overrides: {
      minHeight: 0,
      display: 'inline-block',
      // Stronger than the gap that the button before it asks for.
      marginInlineStart: '0 !important',
      padding: 0,
      minWidth: 0,
      '& svg': { height: '1.5rem', transform: 'translateY(0.3rem)' },
    },
  },
  outlinedOld: {
    shadow: '0 1px 0 0 rgba(22, 29, 37, 0.05)',
    base: gradient('#ffffff', '#f9fafb'),
    border: '#c4cdd5',
    color: '#212b36',
    hover: { background: gradient('#fafbfc', '#ebeff2') },
    active: {
      background: '#f4f6f8',
      boxShadow: 'inset 0 1px 4px 0 rgba(99, 115, 129, 0.05), inset 0 1px 1px 0 rgba(99, 115, 129, 0.15)',
    },
    disabled: { background: '#f9fafb', border: '1px solid #dfe3e8', color: '#919eab', boxShadow: 'none' },
  },
};

/**
 * Each legacy value ends in `Old`, so no key of one table replaces a key of the other: 5 and 6
 * entries make 11. With equal keys, the later table would win.
 */
export const buttonLooks = { ...modernLooks, ...legacyLooks };
