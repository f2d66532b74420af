/*
 * Holds the fixed values that both themes share: `buildTheme` spreads `tokens` into the theme of
 * styled elements, and the toolkit's theme gets them merged in. That spread is shallow, so nested
 * objects are the same ones in each theme and must not be changed at run time. Some entries are
 * single values, others are fragments to spread into a style, where order counts: `twoLines` goes
 * after `ellipsis`, because its `whiteSpace` has to replace `nowrap`. Sizes in rem follow the
 * root's font size: at 14 px, `0.75rem` is 10.5 px.
 */
import type { CSSObject } from '@emotion/react';
import { colors } from './colors';

/**
 * The smallest viewport width of each size, with its unit, because the media queries below take
 * the strings as they are. At 800 px, the queries from `xxsm` to `md` match together and `lg` does
 * not, so styles for a wider screen must come after those for a narrower one. Each width in
 * `tokens.container` is at most its breakpoint here, such as 540 px for 576 px; keep that when
 * changing either, or a container overflows the narrowest screen of its size.
 */
export const bps = {
  xxsm: '375px',
  xsm: '480px',
  sm: '576px',
  md: '768px',
  lg: '992px',
  xl: '1200px',
  xxl: '1320px',
} as const;

/** Media queries that match from their breakpoint upwards: `@media ${themeDevices.sm} { … }`. */
export const themeDevices = {
  xxsm: `(min-width: ${bps.xxsm})`,
  xsm: `(min-width: ${bps.xsm})`,
  sm: `(min-width: ${bps.sm})`,
  /** Room for a page in a card: more than a phone has that is held sideways. */
  card: `(min-width: ${bps.sm}) and (min-height: 480px)`,
  /** A phone held sideways, or a small one with its keyboard open. */
  flat: '(max-height: 479px)',
  md: `(min-width: ${bps.md})`,
  lg: `(min-width: ${bps.lg})`,
  xl: `(min-width: ${bps.xl})`,
  xxl: `(min-width: ${bps.xxl})`,
} as const;

/**
 * The browser takes the first family that it has, so the generic `sans-serif` must stay last.
 */
const fontFamily = 'Mallory,Roboto,Arial,sans-serif';

/**
 * Exported apart from `tokens` as well, for code that builds its styles outside a component and
 * has no theme to read, such as the page rules in `ThemeOverrideProvider`. Both names hold the
 * same list.
 */
export const fontFamilies = { primary: fontFamily, secondary: fontFamily } as const;

/** The measures, colours and ready-made style fragments that every theme has. */
export const tokens = {
  colors,
  shadow: {
    post: '0 4px 14px 0 rgba(87, 91, 125, 0.1)',
    postComment: '0 3px 30px 0 rgba(0, 0, 0, 0.1)',
    actionMenu: '-2px -1px 9px 0 rgba(0, 0, 0, 0.12)',
    addCommentInputFocus: '0 3px 30px 0 rgba(0, 0, 0, 0.3)',
    newPostSettings: '0 -2px 8px 0 rgba(0, 0, 0, 0.12)',
    buttonMobile:
      '0px 3px 1px -2px rgb(0 0 0 / 10%), 0px 2px 20px 2px rgb(0 0 0 / 5%), 0px 1px 5px 0px rgb(0 0 0 / 10%)',
  },
  fontSize: {
    postHeading: '0.9375rem',
    postText: '0.8125rem',
    postSecondary: '0.6875rem',
    postInfo: '0.625rem',
    postViews: '0.875rem',
    postComment: '0.75rem',
    commentsViewMore: '0.6875rem',
    createPostButton: '0.8125rem',
    fontSizeButton: '0.8125rem',
    menu: '0.9375rem',
    menuItem: '0.875rem',
    sendComment: '0.875rem',
    unreadMessagesCount: '0.625rem',
    channelListHeader: '1.0625rem',
    choicePicker: '0.75rem',
  },
  dimensions: {
    borderRadCard: '5px',
    borderRadButton: '10px',
    borderRadCta: '5px',
    borderRadComment: '0 17px 17px 17px',
    borderRadInput: '17px',
    inputInnerButton: '25px',
    borderRadCheckbox: '0.25rem',
    borderRadSettings: '0.9375rem',
    borderRadInputLg: '10px',
    borderRadRadiobutton: '100px',
    inputSizeLg: '45px',
    tvRowPadding: '25px',
    tvBodyPadding: '20px',
    actionlink: { height: 'auto', padding: '0px' },
    choicePicker: { padding: '.5rem 1rem', radius: '4px' },
    datePicker: { padding: '13px 20px', minWidth: '150px' },
    tvFilter: { height: '30px', paddingLeft: '10px', width: '180px', classic: { height: '34px' } },
    smartCardsStrip: { offset: 45, height: 150 },
    tmDashboard: { padding: '15px', minWidth: '352px', height: '310px' },
    classicBigButton: { radius: '100px', radiusSmall: '6px', padding: '12px 0', width: '280px' },
  },
  inputBase: {
    display: 'flex',
    alignItems: 'center',
    transition: 'all 0.4s',
    borderRadius: '17px',
    width: '100%',
    boxShadow: '0 3px 30px 0 rgba(0, 0, 0, 0.1)',
    paddingInlineStart: '25px',
    paddingInlineEnd: '4px',
    fontSize: '0.75rem',
  },
  buttonBase: {
    background: 'linear-gradient(to bottom, #fff, #f9fafb)',
    boxShadow: '0 1px 0 0 rgb(22 29 37 / 5%)',
    color: '#212b36',
  },
  plainFullButton: {
    hover: { background: 'linear-gradient(to bottom, #fafbfc, #ebeff2)' },
    active: {
      background: '#f4f6f8',
      boxShadow: 'inset 0 1px 4px 0 rgba(99, 115, 129, 0.05), inset 0 1px 1px 0 rgba(99, 115, 129, 0.15)',
    },
    disabled: { background: '#f9fafb', color: '#919eab' },
  },
  inputInner: {
    minHeight: '30px',
    flex: 1,
    transition: 'all 0.4s',
    background: '#fff',
    fontSize: '0.85rem',
  },
  widgetArrow: { green: '#50b83c', red: '#cc2f33' },
  inputLabel: { marginBottom: '5px', color: '#212121', fontSize: '0.75rem' },
  profileManagement: {
    background: '#f3f6f8',
    gridGap: 20,
    badgeTitle: {
      flexBasis: '55%',
      fontSize: '1rem',
      color: '#52575c',
      fontWeight: 500,
      wordBreak: 'break-all',
      marginBottom: '8px',
    },
    badgeInformation: {
      minHeight: '40px',
      display: 'flex',
      flexDirection: 'column',
      justifyContent: 'space-between',
    },
    badgeDesc: { lineHeight: 1.3, fontSize: '0.75rem', color: '#52575c', wordBreak: 'break-all' },
    pins: {
      display: 'flex',
      alignItems: 'center',
      justifyContent: 'center',
      fontSize: '0.75rem',
      marginInlineEnd: '5px',
      minWidth: '100px',
    },
    section: {
      borderRadius: '6px',
      background: 'white',
      boxShadow: '0 1px 3px 0 rgb(63 63 68 / 15%), 0 0 0 1px rgb(63 63 68 / 5%)',
      padding: '15px',
    },
  },
  console: { borderColor: '#ddd', workspaceMargin: '0 -40px 0 -35px' },
  sizes: {
    console: { workspacePage: '1125px', subWorkspacePage: '1047px' },
    avatar: {
      xxxs: '22px',
      xxs: '29px',
      xs: '34px',
      small: '40px',
      regular: '50px',
      large: '64px',
      xl: '88px',
    },
    cta: { xs: '25px', small: '33px', smallHeight: '31px' },
  },
  ellipsis: { whiteSpace: 'nowrap', overflow: 'hidden', textOverflow: 'ellipsis' },
  /** Goes with `ellipsis`, for large letters: one line of them says too little. */
  twoLines: {
    display: '-webkit-box',
    WebkitBoxOrient: 'vertical',
    WebkitLineClamp: 2,
    whiteSpace: 'normal',
  },
  // Wraps styles in a query for a media feature of Internet Explorer. The two values cover high
  // contrast being off and on, so there the styles apply either way; a browser that does not know
  // the feature ignores them.
  iesux: (styles: CSSObject): CSSObject => ({
    '@media all and (-ms-high-contrast: none), (-ms-high-contrast: active)': styles,
  }),
  // No screen has a pixel ratio below 0, so the query matches wherever the browser knows the
  // prefixed feature, which includes Chrome. It adds no weight to the selector: to win over a
  // plain rule of equal weight, the styles must come later.
  safari: (styles: CSSObject): CSSObject => ({
    '@media screen and (-webkit-min-device-pixel-ratio: 0)': styles,
  }),
  // An empty `url-prefix()` fits every page, so this only asks whether the browser knows
  // `@-moz-document`. As with the two helpers above, the result has one fixed key: of two results
  // spread into the same object, the later replaces the earlier.
  firefox: (styles: CSSObject): CSSObject => ({ '@-moz-document url-prefix()': styles }),
  niceScroll: {
    '&::-webkit-scrollbar': { width: '5px', margin: '6px' },
    '&::-webkit-scrollbar-thumb': {
      width: '5px',
      borderRadius: '3px',
      backgroundColor: 'rgba(0, 0, 0, 0.3)',
    },
  },
  tvInput: {
    fontSize: '0.875rem',
    transition: 'border-color 0.24s',
    color: '#212b36',
    width: '210px',
    height: '36px',
    minHeight: '36px',
    textAlign: 'start',
    padding: '0 10px',
    borderRadius: '3px',
    background: 'white',
    boxShadow: 'inset 0 1px 2px 0 rgb(102 113 123 / 1%), inset 0 0 0 1px rgb(102 113 123 / 5%)',
    border: '1px solid #c4cdd5',
    '&:focus': { outline: 'none', borderColor: colors.tvInput.highlightedBorder },
    '&:disabled': { opacity: 0.5, cursor: 'not-allowed' },
  },
  tvInputLabel: { color: '#212b36', fontSize: '0.875rem', marginBottom: '5px', fontWeight: 300 },
  consentAlert: { margin: '8px 13px', padding: '6px 11px 5px', fontSize: 15 / 16 },
  flexCenter: { display: 'flex', alignItems: 'center', justifyContent: 'center' },
  bps,
  container: {
    xxsm: '375px',
    xsm: '440px',
    sm: '540px',
    md: '720px',
    lg: '960px',
    xl: '1140px',
    xxl: '1260px',
  },
  themeDevices,
  fontFamilies,
} as const;

/**
 * Taken from the value, so a new token reaches the `Theme` of styled elements and that of the
 * toolkit without a second declaration. Avoid names that a theme already uses: `buildTheme` writes
 * `isConsole`, `direction` and `zIndex` over tokens so called, while in the toolkit's theme the
 * token would replace the member.
 */
export type Tokens = typeof tokens;
