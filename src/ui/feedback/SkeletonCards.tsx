import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';
import { useState } from 'react';

/** Grey cards in place of a list that loads. The host's index page shows the same ones until the program has loaded. */
export function SkeletonCards({ label }: { label: string }) {
  // All skeletons keep one beat, so nobody sees when one takes the place of another.
  const [animationDelay] = useState(() => `${-performance.now() % PULSE_MS}ms`);
  return (
    <Cards role="status" aria-label={label} style={{ animationDelay }}>
      {CARDS}
    </Cards>
  );
}

const PULSE_MS = 1500;

// Plain elements: with a style of its own for each, a phone would take longer over them than over a post.
const CARDS = [1, 2, 3, 4, 5].map((card) => (
  <div key={card}>
    <i />
    <i />
    <i />
    <i />
    <i />
    <i />
  </div>
));

const pulse = keyframes({ '50%': { opacity: 0.4 } });

const Cards = styled.div({
  '& div': {
    display: 'grid',
    gridTemplateColumns: '32px 1fr',
    gap: '8px 12px',
    marginBottom: 8,
    padding: '16px 20px',
    borderRadius: 5,
    background: '#fff',
    animationDelay: 'inherit',
  },
  '& i': {
    gridColumn: '1 / -1',
    height: 10,
    borderRadius: 5,
    background: '#e2e6ee',
    animation: `${pulse} ${PULSE_MS}ms ease-in-out infinite`,
    animationDelay: 'inherit',
  },
  '& i:nth-of-type(1)': { gridArea: '1 / 1 / 3 / 2', height: 32, borderRadius: '50%' },
  '& i:nth-of-type(2)': { gridColumn: 2, alignSelf: 'center', width: '45%' },
  '& i:nth-of-type(3)': { gridColumn: 2, alignSelf: 'center', width: '25%' },
  '& i:nth-of-type(6)': { width: '70%' },
});
