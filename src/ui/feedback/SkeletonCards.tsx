import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';

/** The host's index page shows the same cards before the program has loaded. */
export function SkeletonCards({ label }: { label: string }) {
  return (
    <div role="status" aria-label={label} ref={pulseOn}>
      {CARDS.map((card) => (
        <Card key={card}>
          <Line style={{ gridArea: '1 / 1 / 3 / 2', height: 32, borderRadius: '50%' }} />
          <Line style={{ gridColumn: 2, alignSelf: 'center', width: '45%' }} />
          <Line style={{ gridColumn: 2, alignSelf: 'center', width: '25%' }} />
          <Line />
          <Line />
          <Line style={{ width: '70%' }} />
        </Card>
      ))}
    </div>
  );
}

const CARDS = [1, 2, 3, 4, 5];

/** Skeletons that follow one another keep one beat, so nobody sees the change. */
function pulseOn(cards: HTMLElement | null) {
  for (const animation of cards?.getAnimations({ subtree: true }) ?? []) animation.startTime = 0;
}

const Card = styled.div({
  display: 'grid',
  gridTemplateColumns: '32px 1fr',
  gap: '8px 12px',
  marginBottom: 8,
  padding: '16px 20px',
  borderRadius: 5,
  background: '#fff',
});

const pulse = keyframes({ '50%': { opacity: 0.4 } });

const Line = styled.i({
  gridColumn: '1 / -1',
  height: 10,
  borderRadius: 5,
  background: '#e2e6ee',
  animation: `${pulse} 1.5s ease-in-out infinite`,
});
