import styled from '@emotion/styled';
import type { ComponentProps } from 'react';

interface ChatComposerTextareaProps extends ComponentProps<'textarea'> {
  value: string;
}

/** Grows with its text up to five lines, then scrolls. */
export function ChatComposerTextarea({ value, placeholder, ...props }: ChatComposerTextareaProps) {
  return (
    <Frame data-text={value || placeholder}>
      <textarea rows={1} dir="auto" value={value} placeholder={placeholder} {...props} />
    </Frame>
  );
}

/** Holds the text twice, one behind the other: the hidden one makes it as high as it has to be, without measuring. */
const Frame = styled.div(({ theme }) => ({
  flex: 1,
  display: 'grid',
  minWidth: 0,
  lineHeight: '1rem',
  '& > textarea, &::after': {
    gridArea: '1 / 1',
    boxSizing: 'border-box',
    minWidth: 0,
    padding: '0.5rem',
    border: 0,
    font: 'inherit',
    whiteSpace: 'pre-wrap',
    overflowWrap: 'break-word',
  },
  '&::after': {
    // With a blank, the browser also counts an empty last line.
    content: 'attr(data-text) " "',
    maxHeight: ['5rem', 'max(5rem, 5lh)'],
    overflow: 'hidden',
    visibility: 'hidden',
  },
  '& > textarea': {
    overflow: 'auto',
    resize: 'none',
    background: 'none',
    '&::placeholder': { color: theme.colors.historyRecordDescription },
    // The caret shows the focus: nothing else in the bar takes text.
    '&:focus-visible': { outline: 'none' },
  },
}));
