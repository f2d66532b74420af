import styled from '@emotion/styled';
import { ButtonStyle } from '../theme/buttonLooks';
import { type ButtonProps, LookButton } from './LookButton';

/** The button of most screens. Inside a form it submits, unless it gets another `type`. */
export function Button({ label, primary, outlined, actionLink, ...props }: ButtonProps) {
  const look =
    (actionLink && ButtonStyle.ActionLink) ||
    (props.disabled && ButtonStyle.Disabled) ||
    (primary && ButtonStyle.Primary) ||
    (outlined && ButtonStyle.Outlined) ||
    ButtonStyle.Default;
  return (
    <FlatButton look={look} {...props}>
      {label}
    </FlatButton>
  );
}

const FlatButton = styled(LookButton)({ '&:disabled': { opacity: 0.7, cursor: 'not-allowed' } });
