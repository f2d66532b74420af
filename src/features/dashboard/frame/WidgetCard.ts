import styled from '@emotion/styled';

/** The white card of a dashboard widget. It fills its place on the grid. */
export const WidgetCard = styled.section({
  position: 'relative',
  boxSizing: 'border-box',
  display: 'flex',
  flexDirection: 'column',
  height: '100%',
  padding: '12px 16px 23px',
  borderRadius: 8,
  background: '#fff',
  overflow: 'hidden',
});

export const WidgetTitle = styled.h2(({ theme }) => ({
  ...theme.ellipsis,
  flexShrink: 0,
  margin: 0,
  color: '#44566c',
  fontSize: '1rem',
  fontWeight: 400,
}));
