/*
 * Draws groups of bars with a value axis, their names and, if a group is selected, a dashed line
 * with a label. The sizes follow from each other: the values give the maximum, this gives the axis
 * texts, the longest text gives the axis width, and the groups share what is left. Positions along
 * the week are counted from the value axis, and `place` turns them into `x` for either direction
 * of reading.
 */
import { ticks } from 'd3-array';
import { scaleBand } from 'd3-scale';
import { useIsRTL } from '../../../core/session/AppContext';
import { formatLimitPrecision } from '../../../i18n/numberFormats';
import type { GroupedBarChartProps } from './GroupedBarChart';
import { linearScale } from './linearScale';
import type { ReadBar } from './useBarTip';
import type { Size } from './useChartSurface';

/**
 * These margins hold the texts outside the bars: the upper label stands 10 above them, the bottom
 * label 36 below.
 */
const TOP = 30;
const BOTTOM = 45;
const TEXT_COLOR = '#637381';
/**
 * Saves measuring: a text is taken to be this wide for each character, in `keepInside` also where
 * it consists of words.
 */
const DIGIT_WIDTH = 6.5;
/** The top of the value axis while all bars are 0. */
const EMPTY_MAXIMUM = 160;

interface BarGroupsProps extends GroupedBarChartProps {
  size: Size;
  /** Called when the pointer comes to a bar or leaves it. */
  readBar?: ReadBar;
}

/** The drawing of a `GroupedBarChart`. In Hebrew the week runs from the right. */
export function BarGroups({
  size,
  columns,
  groups,
  selectedColumn,
  upperLabel,
  bottomLabel,
  barPadding = 0.455,
  spaceBetweenColumns = 2,
  readBar,
}: BarGroupsProps) {
  const isRTL = useIsRTL();
  const height = Math.max(0, size.height - TOP - BOTTOM);
  // The 0 covers a chart without groups, where `Math.max` would give -Infinity, and one with
  // negative values only.
  const largest = Math.max(0, ...groups.flatMap(({ values }) => values.slice(0, columns.length)));
  // Leaves a tenth of room above the largest bar, so 200 gives about 220. A maximum of 0 is falsy
  // and takes the fallback, since a scale from 0 to 0 has no extent.
  const maximum = 1.1 * largest || EMPTY_MAXIMUM;
  const valueScale = linearScale([0, maximum], [height, 0]);
  // The 8 is only a hint, as `ticks` prefers round steps: up to 220 it goes in steps of 20, which
  // makes twelve marks.
  const marks = ticks(0, maximum, 8).map((value) => ({
    text: formatLimitPrecision(value),
    y: valueScale(value),
  }));
  // Three characters need 25.5 and get the minimum of 30; five need 38.5.
  const axisWidth = Math.max(30, DIGIT_WIDTH * Math.max(...marks.map(({ text }) => text.length)) + 6);
  const width = Math.max(0, size.width - axisWidth);
  const groupScale = scaleBand(groups.keys(), [0, width]).padding(barPadding);
  // The labels get smaller where they would run into each other.
  const longestLabel = Math.max(...groups.map(({ label }) => label.length));
  // Counts a letter as 0.75 of the font size. With 45 pixels from group to group, a longest label
  // of ten letters gets size 6, while one of three letters would fit at 20 and stays at 11.
  const labelSize = Math.min(11, groupScale.step() / (0.75 * longestLabel));
  const barScale = scaleBand(columns.keys(), [0, groupScale.bandwidth()]);

  /** The `x` of something that begins so many pixels from the value axis, which stands at the right in Hebrew. */
  const place = (start: number, itemWidth = 0) => (isRTL ? width - start - itemWidth : axisWidth + start);
  // `selectedColumn` is the index of a group, not of an entry in `columns`. An index without a
  // group gives undefined here, and the line is left out.
  const todayStart = selectedColumn === undefined ? undefined : groupScale(selectedColumn);
  return (
    <g transform={`translate(0 ${TOP})`} fill={TEXT_COLOR} fontSize={11}>
      {marks.map(({ text, y }) => (
        <g key={text}>
          <line
            x1={place(0)}
            x2={place(width)}
            y1={y}
            y2={y}
            stroke="#000"
            strokeOpacity={y < height ? 0.05 : 0.2}
          />
          <text x={place(-6)} y={y} textAnchor="end">
            {text}
          </text>
        </g>
      ))}
      {groups.map(({ label, values }, group) => {
        // Bars hand their width to `place`, because a rectangle extends to the right of its `x`:
        // mirrored in a width of 300, a bar that starts at 10 and is 20 wide gets 270.
        const start = groupScale(group) ?? 0;
        return (
          <g key={label}>
            {columns.map(({ label: name, color }, column) => {
              const value = values[column] ?? 0;
              // A negative value gets a bar without height, while `readBar` is still given the
              // real figure.
              const y = valueScale(Math.max(0, value));
              return (
                <rect
                  key={name}
                  fill={color}
                  opacity={selectedColumn !== undefined && group >= selectedColumn ? 0.7 : 1}
                  x={place(
                    start + (barScale(column) ?? 0) + spaceBetweenColumns * column,
                    barScale.bandwidth(),
                  )}
                  y={y}
                  width={barScale.bandwidth()}
                  height={height - y}
                  onPointerMove={readBar && ((event) => readBar(event, name, value))}
                  onPointerLeave={readBar && ((event) => readBar(event, name, value))}
                />
              );
            })}
            <text
              x={place(start + groupScale.bandwidth() / 2)}
              y={height + 14}
              textAnchor="middle"
              fontSize={labelSize}
            >
              {label}
            </text>
          </g>
        );
      })}
      {todayStart !== undefined && (
        <>
          <line
            x1={place(todayStart)}
            x2={place(todayStart)}
            y1={-2}
            y2={height}
            stroke="#8492a9"
            strokeDasharray="8 8"
          />
          <text
            x={keepInside(place(todayStart), upperLabel, size.width)}
            y={-10}
            textAnchor="middle"
            fontSize={12}
          >
            {upperLabel}
          </text>
        </>
      )}
      <text x={size.width / 2} y={height + 36} textAnchor="middle" fontSize={12}>
        {bottomLabel}
      </text>
    </g>
  );
}

/** Moves the middle of a text so far that the text neither begins nor ends outside the chart. */
function keepInside(middle: number, text = '', width: number) {
  const half = (text.length * DIGIT_WIDTH) / 2;
  // In a chart 374 wide, a text of 20 characters counts as 130, so a middle of 350 moves to 309.
  // For a text wider than the chart the outer `max` wins, and it begins at the edge.
  return Math.max(half, Math.min(middle, width - half));
}
