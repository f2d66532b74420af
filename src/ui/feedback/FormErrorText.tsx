import styled from '@emotion/styled';
import type { CSSProperties } from 'react';

interface FormErrorTextProps {
  error?: { message?: string } | null;
  extraStyle?: CSSProperties;
  className?: string;
}

/** What is wrong with a field or a form. Nothing when all is well. */
export function FormErrorText({ error, extraStyle, className }: FormErrorTextProps) {
  if (!error?.message) return null;
  return (
    <Line role="alert" style={extraStyle} className={className}>
      {error.message}
    </Line>
  );
}

const Line = styled.div({ marginBlock: 8, color: '#f00', fontSize: '0.75rem', whiteSpace: 'pre-line' });
