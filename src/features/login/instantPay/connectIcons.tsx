/*
 * Supplies the icons of the instant-pay pages. `drawIcon` turns a path string into a component
 * that draws it inside the shared `Icon`, while the two logos are SVGs of their own, because they
 * combine several shapes with fixed colours.
 */
import { Icon, type IconProps } from '../../../ui/icons/Icon';

/**
 * Props are spread after the defaults and so win: `<TransferIcon size={24} />` is drawn at 24, an
 * icon without props at 14. Call this at module level only, since a call during rendering would
 * make a new component type each time and React would remount the icon.
 */
const drawIcon = (path: string) => (props: IconProps) => (
  <Icon size={14} color="#637381" {...props}>
    <path d={path} />
  </Icon>
);

/**
 * The lower-case keys work in JSX because a name with a dot, as in `<fieldIcons.person />`, is
 * taken as a component and not as an HTML tag.
 */
export const fieldIcons = {
  person: drawIcon('M16 8a4 4 0 1 1-8 0 4 4 0 0 1 8 0ZM4 21c1-9 15-9 16 0'),
  email: drawIcon('M3 5h18v14H3ZM3 6l9 7 9-7'),
  company: drawIcon('M4 21V4h10v17M14 9h6v12M2 21h20M8 8h2M8 12h2M8 16h2'),
  employeeId: drawIcon('M3 6h18v13H3ZM9 3v5M15 3v5M7 12h5M7 15.500h3M15 12h2'),
  pin: drawIcon('M12 22c5-5.5 8-9 8-12.5a8 8 0 0 0-16 0C4 13 7 16.5 12 22ZM12 9.5h.01'),
  bank: drawIcon('m3 9 9-6 9 6ZM5 9v9M10 9v9M14 9v9M19 9v9M3 20h18'),
  account: drawIcon('M3 6h18v12H3ZM3 10h18M6.5 14.500h4'),
};

export const GlobeIcon = drawIcon(
  'M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0ZM3 12h18M12 3c5 5 5 13 0 18M12 3c-5 5-5 13 0 18',
);

export const LinkIcon = drawIcon('m9 15 6-6M11 6l2-2a5 5 0 0 1 7 7l-2 2M13 18l-2 2a5 5 0 0 1-7-7l2-2');

/** The product's mark, on dark. */
export const DarkLogoCircleIcon = ({ size = 71 }: { size?: number }) => (
  <svg width={size} height={size} viewBox="0 0 72 72" aria-hidden focusable={false}>
    <circle cx={36} cy={36} r={34.5} fill="#242365" stroke="#fff" strokeWidth={3} />
    <path
      d="M23 23h.01M36 23h.01M49 23h.01M23 36h.01M49 36h.01M23 49h.01M36 49h.01M49 49h.01"
      stroke="#fff"
      strokeWidth={9}
      strokeLinecap="round"
    />
    <circle cx={36} cy={36} r={4.5} fill="#ff7c00" />
  </svg>
);

export const TransferIcon = drawIcon('M21 3 3 10l7 4 4 7ZM10 14 21 3');

export const HistoryIcon = drawIcon('M4 12a8 8 0 1 0 2.5-5.800M4 4v4h4M12 8v4.500l3 2');

/** The instant-pay partner, under either of its names. */
export const PartnerLogoIcon = ({ isStream }: { isStream?: boolean }) => (
  <svg width={32} height={32} viewBox="0 0 32 32" fill="none" aria-hidden focusable={false}>
    <circle cx={16} cy={16} r={16} fill={isStream ? '#0b6e6e' : '#5a2ca0'} />
    <path
      d={isStream ? 'M7 12q4.5-4 9 0t9 0M7 20q4.5-4 9 0t9 0' : 'M6 17q2.5-7 5 0t5 0 5 0 5 0'}
      stroke="#fff"
      strokeWidth={2.5}
      strokeLinecap="round"
    />
  </svg>
);
