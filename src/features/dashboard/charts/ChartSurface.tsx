import styled from '@emotion/styled';
import { memo, type ReactNode } from 'react';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { type Size, useChartSurface } from './useChartSurface';

interface ChartSurfaceProps {
  /** What the drawing shows, in words, for screen readers. */
  description: ReactNode;
  /** In pixels. The surface gets more for larger letters. */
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
  // A chart that nobody sees isn't drawn again.
  (_before, { isVisible }) => !isVisible,
);

const Box = styled.div({
  position: 'relative',
  flex: '1 0 1px',
  // In this size, a digit is about 9 pixels wide: `minHeight` is turned into `ch` by that.
  fontSize: '1rem',
  // The drawing must not enlarge the box, whose size it is drawn in.
  '& > svg': { position: 'absolute', insetBlockStart: 0, insetInlineStart: 0 },
});
