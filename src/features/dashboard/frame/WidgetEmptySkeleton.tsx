/*
 * Draws five still bars, the first and last of them short, which screen readers skip;
 * `ConsoleWidgetCard` shows them while a payload is missing.
 */
import styled from '@emotion/styled';

/** Grey bars in place of a card's figures. */
export function WidgetEmptySkeleton() {
  return (
    <Bars aria-hidden="true">
      <i style={{ width: '20%', marginBottom: '13%' }} />
      <i />
      <i />
      <i />
      <i style={{ width: '20%', marginInlineStart: 'auto' }} />
    </Bars>
  );
}

const Bars = styled.div({
  display: 'flex',
  flexDirection: 'column',
  gap: 15,
  '& i': { height: 11, borderRadius: 6, background: '#bac2cf' },
});
