/*
 * Lays out one field of a worker's card, with its label above its value. The field's `type` picks
 * the component for the value, and that receives the same props as the row. Types without a
 * component of their own are shown as plain text.
 */
import styled from '@emotion/styled';
import type { Moment } from '../../../core/dates/moment';
import { Tooltip } from '../../../ui/labels/Tooltip';
import { nameCapitals } from '../../../ui/text/letterCase';
import type { CardWorker, EmployeeCardField } from '../api/employeeCardApi';
import { AvailabilityFieldValue } from './AvailabilityFieldValue';
import { BadgeFieldValue } from './BadgeFieldValue';
import { EngagementStateFieldValue } from './EngagementStateFieldValue';

export interface FieldValueProps {
  field: EmployeeCardField;
  worker: CardWorker;
  weekStart: Moment;
  /** From 0. */
  dayOfTheWeek: number;
  close: () => void;
}

/**
 * Keys are the server's type names. A component added here has to work with `FieldValueProps`.
 */
const VALUES: Record<string, typeof AvailabilityFieldValue> = {
  availability: AvailabilityFieldValue,
  badge: BadgeFieldValue,
  engagementState: EngagementStateFieldValue,
};

/** One thing that the server has to tell about somebody. */
export function EmployeeCardFieldRow(props: FieldValueProps) {
  const { label, type = '' } = props.field;
  // Looks at own keys only, so a type such as "constructor" doesn't pick up what plain objects
  // inherit. A missing type is '' here and ends as plain text.
  const Value = Object.hasOwn(VALUES, type) ? VALUES[type] : undefined;
  return (
    <Row>
      <Label>{label}</Label>
      {Value ? <Value {...props} /> : <PlainFieldValue {...props} />}
    </Row>
  );
}

function PlainFieldValue({ field }: FieldValueProps) {
  return <Tooltip content={field.desc} target={<Plain dir="auto">{field.value}</Plain>} />;
}

/** The value stands below the label; a link stands beside that where there is room. */
const Row = styled.section({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'baseline',
  gap: '4px 8px',
  margin: '0 10px',
  padding: '12px 0',
  '& + &': { borderTop: '1px solid #ebebeb' },
  '& > *': { flex: '1 0 100%', minWidth: 0 },
  '& > h3': { flex: '1 1 auto' },
  '& > button': { flex: 'none' },
});

/**
 * Has to stay an `h3` directly inside `Row`, whose rule for `h3` lets a link share the label's
 * line.
 */
const Label = styled.h3({
  margin: 0,
  color: '#5d68a8',
  fontSize: `${10 / 14}rem`,
  fontWeight: 400,
  ...nameCapitals,
});

/**
 * `pre-line` keeps the line breaks of the server's text, and `anywhere` lets long words wrap
 * within the card.
 */
const Plain = styled.div({
  fontSize: `${12 / 14}rem`,
  overflowWrap: 'anywhere',
  // The value begins below its label, whatever its language.
  textAlign: '-webkit-match-parent' as 'match-parent',
  whiteSpace: 'pre-line',
});
