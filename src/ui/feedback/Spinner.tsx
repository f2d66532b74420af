import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';

const COLORS = { primary: '#2ac769', secondary: '#fff', inherit: 'currentColor' };

export interface SpinnerProps {
  label: string;
  color?: keyof typeof COLORS;
  size?: number | string;
  /** How thick the ring is, where it is 44 wide. */
  thickness?: number;
  /** The arc keeps its length while it turns. */
  isSteady?: boolean;
}

/** The open ring that turns while something loads. It is on every page, so it does without the toolkit. */
export function Spinner({ label, color = 'primary', size = 40, thickness = 3.6, isSteady }: SpinnerProps) {
  return (
    <Ring role="progressbar" aria-label={label} style={{ width: size, height: size, color: COLORS[color] }}>
      <svg viewBox="22 22 44 44" aria-hidden="true">
        <Arc cx="44" cy="44" r={(44 - thickness) / 2} strokeWidth={thickness} isSteady={isSteady} />
      </svg>
    </Ring>
  );
}

const turn = keyframes({ to: { transform: 'rotate(360deg)' } });

const stretch = keyframes({
  '0%': { strokeDasharray: '1px, 200px', strokeDashoffset: 0 },
  '50%': { strokeDasharray: '100px, 200px', strokeDashoffset: '-15px' },
  '100%': { strokeDasharray: '1px, 200px', strokeDashoffset: '-126px' },
});

const calm = { '@media (prefers-reduced-motion: reduce)': { animation: 'none' } };

const Ring = styled.span({
  display: 'inline-block',
  animation: `${turn} 1.4s linear infinite`,
  ...calm,
  '& svg': { display: 'block' },
});

const Arc = styled('circle', { shouldForwardProp: (name) => name !== 'isSteady' })<{ isSteady?: boolean }>(
  ({ isSteady }) => ({
    fill: 'none',
    stroke: 'currentColor',
    strokeDasharray: '80px, 200px',
    ...(!isSteady && { animation: `${stretch} 1.4s ease-in-out infinite`, ...calm }),
  }),
);
