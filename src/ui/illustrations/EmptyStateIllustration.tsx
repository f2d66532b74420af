/**
 * Draws tilted cards and, over their lower right, a plain face in a circle, as a picture of fixed
 * size that screen readers skip. The cards and the face take their fill from the `svg` element.
 */
interface EmptyStateIllustrationProps {
  /** White cards, for a coloured page. */
  useWhite?: boolean;
}

const LINE = '#E0E1EB';

export function EmptyStateIllustration({ useWhite }: EmptyStateIllustrationProps) {
  const fill = useWhite ? '#fff' : '#EFF2FA';
  return (
    <svg width="200" height="145" viewBox="0 0 200 145" fill={fill} stroke={LINE} strokeWidth="2" aria-hidden>
      {CARDS.map(({ x, y, tilt }) => (
        <g key={tilt} transform={`translate(${x} ${y}) rotate(${tilt})`}>
          <rect x="-38" y="-28" width="76" height="56" rx="5" />
          <rect x="-30" y="-20" width="20" height="20" rx="3" fill={LINE} />
          <path d="M-2-16h30M-2-6h22M-30 8h58M-30 18h44" strokeWidth="4" strokeLinecap="round" />
        </g>
      ))}
      <g transform="translate(160 112)" stroke="#A0A4A8" strokeLinecap="round">
        <circle r="20" stroke={LINE} />
        <path d="M-7-5v1M7-5v1M-7 7h14" strokeWidth="3" />
      </g>
    </svg>
  );
}

/**
 * The centre of each card and its tilt in degrees. Later cards lie over earlier ones. The tilt is
 * also the React key, so no two may be equal.
 */
const CARDS = [
  { x: 55, y: 45, tilt: -14 },
  { x: 142, y: 44, tilt: 12 },
  { x: 60, y: 100, tilt: 8 },
  { x: 116, y: 84, tilt: -5 },
];
