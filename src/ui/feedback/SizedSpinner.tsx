/*
 * Draws the steady spinner in one of three sizes, `medium` unless told otherwise.
 */
import { i18n } from '../../i18n/i18n';
import { Spinner, type SpinnerProps } from './Spinner';

/**
 * The thickness counts in the ring's 44 units, so it grows with the size: 6 at 5rem is about
 * 0.68rem.
 */
const SIZES = {
  small: { size: '1rem', thickness: 4 },
  medium: { size: '2rem', thickness: 5 },
  large: { size: '5rem', thickness: 6 },
} as const;

interface SizedSpinnerProps {
  color?: SpinnerProps['color'];
  size?: keyof typeof SIZES;
}

export function SizedSpinner({ color = 'primary', size = 'medium' }: SizedSpinnerProps) {
  return <Spinner color={color} {...SIZES[size]} isSteady label={i18n.t('global:loading')} />;
}
