/**
 * Draws the app's mark: nine rounded tiles in a ring, each placed by its position in the colour
 * list.
 */
const NAVY = '#242365';
const ORANGE = '#ff7c00';
const GREY_BLUE = '#a9b3cc';

/** The colours of the nine tiles, row by row. */
const TILES = [NAVY, GREY_BLUE, NAVY, GREY_BLUE, ORANGE, NAVY, NAVY, NAVY, GREY_BLUE];

export function AppLogoIcon({ size = 72, className }: { size?: number; className?: string }) {
  return (
    <svg width={size} height={size} viewBox="0 0 72 72" className={className} aria-hidden focusable={false}>
      <circle cx={36} cy={36} r={34.5} fill="#fafbfd" stroke={NAVY} strokeWidth={3} />
      {TILES.map((color, index) => {
        // Index 5 is column 2 of row 1, so x is 43 and y is 31. Tiles of 10 in steps of 12 leave
        // gaps of 2.
        const x = 19 + (index % 3) * 12;
        const y = 19 + Math.floor(index / 3) * 12;
        return <rect key={`${x} ${y}`} x={x} y={y} width={10} height={10} rx={2.5} fill={color} />;
      })}
    </svg>
  );
}
