import styled from '@emotion/styled';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { touchArea } from '../../../ui/theme/touchArea';

interface ProfileStatusLabelProps {
  text: string;
  /** Without it, the label is plain text. */
  onClick?: () => void;
  disabled?: boolean;
}

/** Stands after an address or a number: says that it is confirmed, or offers to confirm it. */
export const ProfileStatusLabel = ({ text, ...button }: ProfileStatusLabelProps) =>
  button.onClick ? <Link {...button}>{text}</Link> : <Done>{text}</Done>;

const look = {
  flexShrink: 0,
  marginInlineStart: 8,
  fontSize: '0.75rem',
  fontWeight: 500,
  whiteSpace: 'nowrap',
} as const;

const Done = styled.span({ ...look, color: '#2c7a1e' });

const Link = styled(PlainButton)({ ...look, ...touchArea, color: '#0070c0' });
