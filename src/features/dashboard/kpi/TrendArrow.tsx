import { useTheme } from '@emotion/react';

/** Green and down for hours within the budget, red and up for those over it. The words beside it say the same. */
export function TrendArrow({ isOver }: { isOver: boolean }) {
  const { widgetArrow } = useTheme();
  return (
    <svg
      width={10}
      height={12}
      viewBox="0 0 10 12"
      aria-hidden="true"
      style={{ flexShrink: 0, transform: isOver ? undefined : 'scaleY(-1)' }}
    >
      <path d="M5 0 10 6H6.5v6h-3V6H0Z" fill={isOver ? widgetArrow.red : widgetArrow.green} />
    </svg>
  );
}
