import styled from '@emotion/styled';
import { ThemedButton } from '../../../ui/buttons/ThemedButton';

interface CardButtonProps {
  button: { name: string; label: string };
  /** Without it, the button submits the form. */
  press?: (name: string, label: string) => void;
  primary?: boolean;
  disabled?: boolean;
  style?: React.CSSProperties;
}

/** A button of the assistant's forms. Its label may take several lines. */
export function CardButton({ button: { name, label }, press, primary = false, ...props }: CardButtonProps) {
  return (
    <WrappingButton
      // Without a type, it would submit the form.
      type={press ? 'button' : 'submit'}
      name={name}
      dir="auto"
      label={label}
      primary={primary}
      outlined={!primary}
      onClick={press && (() => press(name, label))}
      {...props}
    />
  );
}

const WrappingButton = styled(ThemedButton)({
  height: 'auto',
  minHeight: 44,
  borderRadius: 18,
  whiteSpace: 'normal',
  '& + button': { marginInlineStart: 0 },
});

export const ButtonColumn = styled.div({
  display: 'flex',
  flexDirection: 'column',
  gap: 10,
  marginBlock: 10,
  marginInlineStart: '2rem',
});
