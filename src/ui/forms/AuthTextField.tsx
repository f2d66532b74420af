import styled from '@emotion/styled';
import { type ComponentProps, type InputHTMLAttributes, type ReactNode, useId } from 'react';
import { PromptCell } from './PromptCell';

interface AuthTextFieldProps extends ComponentProps<'input'> {
  /** Also the field's name for screen readers. */
  placeholder: string;
  /** Adds an asterisk to the placeholder. Without it the field is required all the same. */
  required?: boolean;
  errorText?: ReactNode;
  /** How many lines an error may take: they have their place, so that it moves nothing. */
  errorLines?: number;
  /** Stands in the place of an error while there is none. */
  hint?: string;
  /** Stands on the line, after what is typed. */
  endAdornment?: ReactNode;
  /** What is typed keeps this width, and a long `endAdornment` goes below it. */
  room?: string;
  /** For the input itself. */
  attributes?: InputHTMLAttributes<HTMLInputElement> & { 'data-testid'?: string };
}

/**
 * The text field of the sign-in pages. Takes what a form's `register` gives. It looks like the toolkit's, whose theme
 * and controls a phone would have to load before anybody could sign in.
 */
export function AuthTextField({
  placeholder,
  required,
  errorText,
  errorLines = 1,
  hint,
  endAdornment,
  room,
  attributes,
  ...props
}: AuthTextFieldProps) {
  const errorId = useId();
  const hasError = Boolean(errorText);
  const prompt = required ? `${placeholder}*` : placeholder;
  return (
    <Box>
      <Line hasError={hasError}>
        <PromptCell prompt={prompt} padding="4px 0 5px" room={room}>
          <input
            type="text"
            placeholder={prompt}
            aria-label={placeholder}
            aria-required
            aria-invalid={hasError}
            aria-describedby={errorId}
            {...attributes}
            {...props}
          />
        </PromptCell>
        {endAdornment}
      </Line>
      <Note id={errorId} hasError={hasError} style={{ minHeight: `${errorLines * NOTE_LINE}em` }}>
        {errorText ?? hint}
      </Note>
    </Box>
  );
}

const Box = styled.div({ width: '100%', minWidth: 0 });

const TEXT_COLOR = 'rgba(0, 0, 0, 0.87)';

/** A thin line, which turns dark under a mouse. A strong one grows over it when the field has the focus. */
const Line = styled.div<{ hasError: boolean }>(({ hasError }) => ({
  position: 'relative',
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'end',
  color: TEXT_COLOR,
  fontSize: '1rem',
  lineHeight: '1.4375em',
  cursor: 'text',

  '&::before, &::after': {
    content: '""',
    position: 'absolute',
    insetInline: 0,
    bottom: 0,
    borderBottom: `1px solid ${hasError ? ERROR_COLOR : 'rgba(0, 0, 0, 0.42)'}`,
    pointerEvents: 'none',
  },
  '&::after': {
    borderBottom: `2px solid ${hasError ? ERROR_COLOR : '#1976d2'}`,
    transform: 'scaleX(0)',
    transition: 'transform 200ms cubic-bezier(0, 0, 0.2, 1)',
  },
  '&:focus-within::after': { transform: 'none' },
  '@media (hover: hover)': !hasError && { '&:hover::before': { borderBottom: `2px solid ${TEXT_COLOR}` } },
  '@media (prefers-reduced-motion: reduce)': { '&::after': { transition: 'none' } },

  // A thumb also hits the text above and below the line.
  input: {
    width: '100%',
    margin: 0,
    marginBlock: '-8px -7px',
    padding: 0,
    paddingBlock: 12,
    border: 0,
    boxSizing: 'content-box',
    background: 'none',
    color: 'currentColor',
    font: 'inherit',
    letterSpacing: 'inherit',
  },
  'input:focus-visible': { outline: 'none' },
  // The browser colours the whole of a field that it has filled in, so such a field is no higher than its line.
  'input:-webkit-autofill': { paddingBlock: '4px 5px', marginBlock: 0 },
}));

const ERROR_COLOR = '#d32f2f';
const NOTE_LINE = 1.66;

const Note = styled.p<{ hasError: boolean }>(({ theme, hasError }) => ({
  margin: '3px 0 0',
  color: hasError ? ERROR_COLOR : theme.colors.darkTitle,
  fontSize: '0.8rem',
  lineHeight: NOTE_LINE,
}));
