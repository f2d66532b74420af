import styled from '@emotion/styled';
import type { ComponentProps } from 'react';

/** A button without any look, for icons and for words in a text. It never submits a form by accident. */
export function PlainButton(props: ComponentProps<'button'>) {
  return <Bare type="button" {...props} />;
}

const Bare = styled.button({
  padding: 0,
  border: 0,
  background: 'none',
  color: 'inherit',
  font: 'inherit',
  cursor: 'pointer',
  '&:disabled': { cursor: 'not-allowed' },
});
