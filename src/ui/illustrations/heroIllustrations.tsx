/*
 * Builds a map from names to pictures, all on one round background with a white star. The figures
 * come from a factory that varies the accent colour and the hair. It runs while the module loads,
 * so the colours must stand above the map.
 */
import type { SVGProps } from 'react';

const BLUE = '#3F5DFF';
const ORANGE = '#F49404';
const PURPLE = '#8430F0';

/** Pictures that praise people. Each takes the properties of an SVG element. */
export const heroIllustrations = {
  superman1: drawHero(ORANGE, false),
  superman2: drawHero(PURPLE, false),
  superwoman1: drawHero(PURPLE, true),
  superwoman2: drawHero(ORANGE, true),
  trophy: (props: SVGProps<SVGSVGElement>) => (
    <Disc {...props}>
      <path d="M40 32h38v20a19 19 0 0 1-38 0Z" fill={ORANGE} />
      <path
        d="M40 37H29c0 13 4 18 13 19M78 37h11c0 13-4 18-13 19"
        fill="none"
        stroke={ORANGE}
        strokeWidth="5"
      />
      <path d="M55 70h8v11h-8ZM44 81h30v8H44Z" fill={BLUE} />
      <Star y={50} />
    </Disc>
  ),
};

/**
 * Returns a component, not an element. Call it outside of rendering: each call makes a new
 * component type, which React would mount afresh.
 */
function drawHero(accent: string, hasLongHair: boolean) {
  return (props: SVGProps<SVGSVGElement>) => (
    <Disc {...props}>
      <path d="M43 52h32l14 45c-19-7-41-7-60 0Z" fill={accent} />
      {hasLongHair && <path d="M46 35a13 13 0 0 1 26 0v17H46Z" fill={accent} />}
      <circle cx="59" cy="36" r="10" fill={BLUE} />
      <path d="M49 33c2-8 18-8 20 0-7 2-13 2-20 0Z" fill={accent} />
      <path d="M43 52h32l-5 26 3 25H61l-2-17-2 17H45l3-25Z" fill={BLUE} />
      <path
        d="M45 55 33 67l13 10M73 55l12 12-13 10"
        fill="none"
        stroke={BLUE}
        strokeWidth="7"
        strokeLinejoin="round"
      />
      <Star y={64} />
    </Disc>
  );
}

/**
 * The props follow the fixed size, so a caller can resize the picture, and the `viewBox` scales
 * the drawing with it.
 */
function Disc({ children, ...props }: SVGProps<SVGSVGElement>) {
  return (
    <svg width="118" height="118" viewBox="0 0 118 118" aria-hidden {...props}>
      <circle cx="59" cy="59" r="59" fill="#D0EEFF" />
      {children}
    </svg>
  );
}

/**
 * `y` is near the star's middle: with 50, the top point lies at 42.
 */
function Star({ y }: { y: number }) {
  return (
    <path d={`M59 ${y - 8}l2.4 5 5.6.7-4.1 3.8 1 5.5-4.9-2.7-4.9 2.7 1-5.5-4.1-3.8 5.6-.7Z`} fill="#fff" />
  );
}
