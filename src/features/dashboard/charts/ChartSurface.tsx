import styled from '@emotion/styled';
import { memo, type ReactNode } from 'react';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { type Size, useChartSurface } from './useChartSurface';

interface ChartSurfaceProps {
  /** The same in words, for those who can't see it. */
  description: ReactNode;
  /** Pixels that it needs, and more for larger letters. */
  minHeight: number;
  children: (size: Size) => ReactNode;
}

/** Fills the room that is left with a drawing, as soon as there is room and somebody sees it. */
export function ChartSurface({ description, minHeight, children }: ChartSurfaceProps) {
  const { ref, size, isVisible } = useChartSurface();
  return (
    <Box ref={ref} style={{ minHeight: `max(${minHeight}px, ${minHeight / 9}ch)` }}>
      <HiddenText as="div">{description}</HiddenText>
      <Drawing size={size} isVisible={isVisible} draw={children} />
    </Box>
  );
}

interface DrawingProps {
  size: Size;
  isVisible: boolean;
  draw: ChartSurfaceProps['children'];
}

const Drawing = memo(
  function Drawing({ size, isVisible, draw }: DrawingProps) {
    if (!isVisible || !size.width || !size.height) return null;
    // Larger letters get larger margins and axes: the whole drawing grows with them.
    const scale = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16;
    const drawn = { width: size.width / scale, height: size.height / scale };
    return (
      <svg {...size} viewBox={`0 0 ${drawn.width} ${drawn.height}`} aria-hidden="true">
        {draw(drawn)}
      </svg>
    );
  },
  // What nobody sees stays as it was drawn last.
  (_before, { isVisible }) => !isVisible,
);

const Box = styled.div({
  position: 'relative',
  flex: '1 0 1px',
  // Of this size, 9 pixels are about as wide as a digit.
  fontSize: '1rem',
  // It never takes part in the size that it is drawn in.
  '& > svg': { position: 'absolute', insetBlockStart: 0, insetInlineStart: 0 },
});
