/*
 * Shows a colour sample beside each label, in a row that wraps; it is hidden from screen readers,
 * so the chart has to give its figures in words elsewhere.
 */
import styled from '@emotion/styled';

/** What the colours of a chart mean. */
export function ChartLegend({ legend }: { legend: { color: string; label: string }[] }) {
  return (
    <Row aria-hidden="true">
      {legend.map(({ color, label }) => (
        <span key={label}>
          <i style={{ background: color }} />
          {label}
        </span>
      ))}
    </Row>
  );
}

const Row = styled.div(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  gap: '2px 12px',
  color: theme.colors.widgetsSubtitle,
  fontSize: '0.6875rem',
  '& i': { display: 'inline-block', width: 16, height: 6, marginInlineEnd: 4 },
}));
