import styled from '@emotion/styled';
import { ButtonStyle } from '../theme/buttonLooks';
import { type ButtonProps, LookButton } from './LookButton';

/** The twin of `Button` for cards: here the disabled look wins over the link look. Inside a form it submits too. */
export function ThemedButton({ label, primary, outlined, actionLink, ...props }: ButtonProps) {
  const look =
    (props.disabled && ButtonStyle.Disabled) ||
    (primary && ButtonStyle.Primary) ||
    (outlined && ButtonStyle.Outlined) ||
    (actionLink && ButtonStyle.ActionLink) ||
    ButtonStyle.Default;
  return (
    <CardButton look={look} {...props}>
      {label}
    </CardButton>
  );
}

const CardButton = styled(LookButton)({
  position: 'relative',
  minWidth: 40,
  '&:disabled': { cursor: 'not-allowed', '& span': { pointerEvents: 'none' } },
});
