import styled from '@emotion/styled';

/** The look of a field for a comment, and of the button that takes its place until somebody taps it. */
export const CommentField = styled.div(({ theme }) => ({
  flex: 1,
  display: 'flex',
  alignItems: 'center',
  minWidth: 0,
  minHeight: 44,
  paddingInline: '16px 4px',
  border: `1px solid ${theme.colors.itemBorder}`,
  borderRadius: theme.dimensions.borderRadInput,
  background: theme.colors.inputBg,
  color: theme.colors.inputTextColor,
  textAlign: 'start',
  // The frame shows the focus of the text. A button beside it has a ring of its own.
  '&:focus-within': { borderColor: theme.colors.primary },
  '& [contenteditable]:focus-visible': { outline: 'none' },
  // With smaller letters, some phones zoom in on a field that gets the focus.
  fontSize: '1rem',
}));
