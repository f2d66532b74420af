/*
 * Lists steps from top to bottom, each with a mark, a title and a description, and joins the marks
 * with a line.
 */
import styled from '@emotion/styled';
import { CheckCircleIcon } from '../../../ui/icons/CheckCircleIcon';

/** What the worker is going to do, step below step. */
export function FeatureStepsTimeline({ steps }: { steps: { title: string; description: string }[] }) {
  // The title serves as the React key, so no two steps of one list may share a title.
  return (
    <List>
      {steps.map(({ title, description }) => (
        <li key={title}>
          <CheckCircleIcon size={24} />
          <b>{title}</b>
          <small>{description}</small>
        </li>
      ))}
    </List>
  );
}

/**
 * Each `li` is the frame for its mark and its line. The line starts 12 pixels in, half of the 24
 * pixel icon, and so runs through the middle of the marks. The last item has none.
 */
const List = styled.ol(({ theme }) => ({
  margin: 0,
  padding: 0,
  color: theme.colors.title,
  fontSize: '0.875rem',
  lineHeight: 1.5,
  listStyle: 'none',
  li: { display: 'grid', position: 'relative', minHeight: 56, paddingInlineStart: 40, paddingBlockEnd: 16 },
  // From the mark down to the next one.
  'li:not(:last-child)::before': {
    content: '""',
    position: 'absolute',
    insetBlock: 0,
    insetInlineStart: 12,
    borderInlineStart: `1px solid ${theme.colors.divider}`,
  },
  svg: { position: 'absolute', insetInlineStart: 0 },
  b: { fontWeight: 500 },
  small: { color: theme.colors.tableCell, fontSize: '0.75rem' },
}));
