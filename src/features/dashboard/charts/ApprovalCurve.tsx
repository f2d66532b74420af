/*
 * Draws the approval rate by hour as an SVG group: axis labels, a coloured area for each day, the
 * curve and the figures on it. Two linear scales turn hours and rates into pixels, and the points
 * made from them serve the areas, the line and the labels alike. The only state is the hour
 * pointed at, which the pointer handler finds by using the hour scale backwards.
 */
import { area, curveMonotoneY, line } from 'd3-shape';
import { type PointerEvent, useId, useState } from 'react';
import { useIsRTL } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { linearScale } from './linearScale';
import type { Size } from './useChartSurface';

const MARGIN = { start: 46, end: 16, top: 26, bottom: 20 };
const TEXT_COLOR = '#637381';
/** The colours of the area below the curve: for each day one at the top and one at the bottom. */
const DAY_COLORS = [
  ['#118044', '#60b387'],
  ['#60b387', '#abdec2'],
  ['#abdec2', '#fff'],
] as const;

interface ApprovalCurveProps {
  size: Size;
  /** One figure an hour. */
  percentages: number[];
  /** Hours whose figure stands on the curve. */
  marks: number[];
}

/** The drawing of an `ApprovalRateChart`. In Hebrew time runs from the right. */
export function ApprovalCurve({ size, percentages, marks }: ApprovalCurveProps) {
  const { t } = useTexts('ta');
  const isRTL = useIsRTL();
  // Ids are shared by the whole page, so without a prefix of its own a second chart would be
  // filled from the gradients of the first.
  const id = useId();
  const [pointed, setPointed] = useState<number>();
  const [start, end] = [MARGIN.start, size.width - MARGIN.end];
  const count = percentages.length;
  const hours = [0, count - 1] as const;
  // Mirrors the range and not the drawing, so that the letters stay readable. In a width of 400,
  // hour 0 stands at 46 and the last hour at 384; from right to left they stand at 354 and 16.
  const room = isRTL ? ([size.width - start, size.width - end] as const) : ([start, end] as const);
  const hourScale = linearScale(hours, room);
  // The range is upside down because `y` grows downwards in SVG: in a height of 200, a rate of 0
  // lies at 180 and 100 at 26.
  const rateScale = linearScale([0, 100], [size.height - MARGIN.bottom, MARGIN.top]);
  const points = percentages.map((rate, hour): [number, number] => [hourScale(hour), rateScale(rate)]);

  const drawLine = line().curve(curveMonotoneY);
  const drawArea = area<[number, number]>()
    .y0(rateScale(0))
    .y1(([, y]) => y);
  // Where there is no room for the hours of all days, two of them are enough.
  const isNarrow = end - start < 200;
  const inHours = (hours: number) => t('global:duration.x-hrs', { count: hours });

  const readHour = ({ currentTarget, clientX }: PointerEvent<SVGGElement>) => {
    const { left = 0, width = size.width } = currentTarget.ownerSVGElement?.getBoundingClientRect() ?? {};
    // Scales the pointer's distance from screen pixels to units of the drawing before it looks up
    // the hour. If 400 units are shown 800 pixels wide, a pointer 200 pixels from the left is at
    // 100; with 72 hours that is 54 / 338 * 71 = 11.3, so hour 11.
    const hour = Math.round(linearScale(room, hours)(((clientX - left) * size.width) / width));
    setPointed(Math.max(0, Math.min(hour, count - 1)));
  };
  return (
    <g fill={TEXT_COLOR} fontSize={11}>
      <text
        textAnchor="middle"
        transform={`translate(${hourScale(0) + (isRTL ? 36 : -36)} ${rateScale(50)}) rotate(-90)`}
      >
        {t('timesheet')} (%)
      </text>
      {[0, 20, 40, 60, 80, 100].map((rate) => (
        <text key={rate} x={hourScale(0) + (isRTL ? 6 : -6)} y={rateScale(rate) + 4} textAnchor="end">
          {rate}
        </text>
      ))}
      {(isNarrow ? [0, 2] : [0, 1, 2]).map((day) => (
        <text
          key={day}
          x={hourScale((day * count) / 3)}
          y={size.height - 4}
          textAnchor={day ? 'middle' : 'start'}
        >
          {inHours((day * count) / 3)}
        </text>
      ))}
      {!isNarrow && (
        <text x={hourScale(count - 1)} y={size.height - 4} textAnchor="end">
          {`> ${inHours((2 * count) / 3)}`}
        </text>
      )}
      <g onPointerMove={readHour} onPointerLeave={() => setPointed(undefined)}>
        {DAY_COLORS.map(([top, bottom], day) => {
          // Begins at the last hour of the day before, so that the areas touch: 72 hours give 0 to
          // 23, 23 to 47 and 47 to 71. Without the `max`, the first day would begin at -1, which
          // `slice` counts from the end.
          const from = Math.max(0, (day * count) / 3 - 1);
          return (
            <g key={top}>
              <linearGradient id={`${id}${day}`} x2="0" y2="1">
                <stop stopColor={top} />
                <stop offset="1" stopColor={bottom} />
              </linearGradient>
              <path
                fill={`url(#${id}${day})`}
                d={drawArea(points.slice(from, ((day + 1) * count) / 3)) ?? undefined}
              />
            </g>
          );
        })}
        <path d={drawLine(points) ?? undefined} fill="none" stroke="#118044" strokeWidth={2} />
      </g>
      <line
        x1={hourScale(0)}
        x2={hourScale(count - 1)}
        y1={rateScale(0)}
        y2={rateScale(0)}
        stroke="#ceced2"
      />
      {marks.map((hour) => (
        <g key={hour}>
          <circle cx={points[hour]?.[0]} cy={points[hour]?.[1]} r={3} fill="#fff" stroke="#abdec2" />
          <Percentage point={points[hour]} rate={percentages[hour]} />
        </g>
      ))}
      {pointed !== undefined && <Percentage point={points[pointed]} rate={percentages[pointed]} isBoxed />}
    </g>
  );
}

/**
 * Writes a rate above its point. It ignores the pointer, because a label that caught it would make
 * it leave the areas below, and the boxed figure would vanish under the pointer.
 */
function Percentage({
  point,
  rate,
  isBoxed,
}: {
  point?: [number, number];
  rate?: number;
  isBoxed?: boolean;
}) {
  const [x, y] = point ?? [0, 0];
  return (
    <g pointerEvents="none">
      {isBoxed && <rect x={x - 15} y={y - 21} width={30} height={15} rx={3} fill="#fff" stroke="#e8e8e8" />}
      <text x={x} y={y - 10} textAnchor="middle">
        {rate}%
      </text>
    </g>
  );
}
