/*
 * Sample arrangements of label and schedule widgets, keyed by name in one `exhibits` object whose
 * values are components. The samples keep no state, so what they show depends on the props written
 * here. Long and short texts sit side by side to show both the cut and the uncut case.
 */
import { Button } from '../../../src/ui/buttons/Button';
import { EllipsisText } from '../../../src/ui/labels/EllipsisText';
import { StatusPill } from '../../../src/ui/labels/StatusPill';
import { Tooltip } from '../../../src/ui/labels/Tooltip';
import { AvailabilityBar } from '../../../src/ui/schedule/AvailabilityBar';
import { AvailabilityShiftBar } from '../../../src/ui/schedule/AvailabilityShiftBar';
import { Row } from './Row';

const LONG = 'Assistant to the regional manager of the night shift';

export const exhibits = {
  Tooltip: () => (
    <Row>
      <Tooltip content="Your manager sees this." target={<Button outlined label="Outlined" />} />
      <Tooltip plain content="Your manager sees this." target={<Button outlined label="Plain" />} />
      <Tooltip
        content={LONG}
        maxWidth="160px"
        customColor="#fce790"
        target={<Button outlined label="Narrow" />}
      />
      <Tooltip content={false} target={<Button outlined label="Nothing to say" />} />
    </Row>
  ),
  StatusPill: () => (
    <Row>
      <StatusPill success label="Approved" />
      <StatusPill pending label="Pending" />
      <StatusPill unknown label="Unknown" />
      <StatusPill neutral label="Draft" />
      <StatusPill warning label="Late" />
    </Row>
  ),
  // The 200px box forces the choice: `It fits` has room, while the 52 characters of `LONG` are too
  // wide for one line.
  EllipsisText: () => (
    <div style={{ width: 200 }}>
      <EllipsisText text="It fits" />
      <br />
      <EllipsisText text={LONG} />
      <br />
      <EllipsisText clickable text={LONG} />
      <br />
      <EllipsisText noEllipsis text={LONG} />
    </div>
  ),
  // The three ranges meet end to end and cover 0 to 1440, the minutes of a day. The shift, 540 to
  // 1050 (9:00 to 17:30), lies within the `Available` range of 480 to 1200. The relative position
  // makes this box the frame for absolutely positioned children.
  AvailabilityBars: () => (
    <div style={{ position: 'relative', height: 30, background: '#f3f3f3' }}>
      <AvailabilityBar startMinutes={0} endMinutes={480} type="Unavailable" />
      <AvailabilityBar startMinutes={480} endMinutes={1200} type="Available" />
      <AvailabilityBar startMinutes={1200} endMinutes={1440} type="Maybe" />
      <AvailabilityShiftBar
        shift={{ startMin: 540, endMin: 1050, role: 'Cook' }}
        role={{ workerRole: 'Cook' }}
      />
    </div>
  ),
};
