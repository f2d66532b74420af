/*
 * Draws the shared list of periods as a row of toggle buttons that scrolls sideways, and writes
 * the tapped one back through `choosePeriod`. The shared context then names a new current period,
 * which marks its tile and triggers the effect that scrolls it to the middle.
 */
import styled from '@emotion/styled';
import { useEffect, useRef } from 'react';
import { prefersCalm } from '../../../core/platform/prefersCalm';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { usePerformanceRewards } from '../root/PerformanceRewardsContext';

/** The periods side by side. A tap on one shows its figures. */
export function AssessmentPeriodStrip() {
  const { labels, periods, currentPeriod, choosePeriod } = usePerformanceRewards();
  const currentTile = useRef<HTMLButtonElement>(null);
  const wasShown = useRef(false);
  // The effect depends on this string and not on the entry, because the provider builds new entry
  // objects at each of its renders.
  const currentStart = currentPeriod?.startDate;

  useEffect(() => {
    if (!currentStart) return;
    // The first scroll jumps, later ones glide unless calm is preferred. Renders before a period
    // is known don't count as the first.
    const isCalm = !wasShown.current || prefersCalm();
    wasShown.current = true;
    currentTile.current?.scrollIntoView({
      block: 'nearest',
      inline: 'center',
      behavior: isCalm ? 'auto' : 'smooth',
    });
  }, [currentStart]);

  return (
    <Strip>
      {periods.map((period) => {
        const { startDate, endDate, disabled, dateText } = period;
        // Identity is enough here: the provider picks `currentPeriod` out of this same array.
        const isCurrent = period === currentPeriod;
        return (
          <Tile
            key={`${startDate} ${endDate}`}
            ref={isCurrent ? currentTile : undefined}
            aria-pressed={isCurrent}
            disabled={disabled}
            onClick={() => choosePeriod(period)}
          >
            <b>{labels.assessmentPeriodMessage.text}</b>
            {dateText}
          </Tile>
        );
      })}
    </Strip>
  );
}

const Strip = styled.div({
  display: 'flex',
  gap: 10,
  padding: '4px 10px',
  overflowX: 'auto',
  scrollSnapType: 'x proximity',
  scrollbarWidth: 'none',
});

const Tile = styled(PlainButton)(({ theme }) => ({
  flex: '0 0 auto',
  display: 'grid',
  alignContent: 'center',
  gap: 4,
  // Larger letters get wider tiles.
  width: 'max(172px, 20ch)',
  minHeight: 70,
  padding: 8,
  border: '1px solid #e0e1ea',
  borderRadius: theme.dimensions.borderRadCard,
  background: theme.colors.bgMain,
  fontSize: '0.875rem',
  overflowWrap: 'anywhere',
  scrollSnapAlign: 'center',
  '&[aria-pressed=true]': { borderColor: '#a6b0e3', background: '#dce4fc' },
  '&:disabled': { background: '#fafafc', color: '#a0a4a8' },
}));
