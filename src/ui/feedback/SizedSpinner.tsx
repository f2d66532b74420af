import CircularProgress, { type CircularProgressProps } from '@mui/material/CircularProgress';
import { i18n } from '../../i18n/i18n';

const SIZES = {
  small: { size: '1rem', thickness: 4 },
  medium: { size: '2rem', thickness: 5 },
  large: { size: '5rem', thickness: 6 },
} as const;

interface SizedSpinnerProps {
  color?: CircularProgressProps['color'];
  size?: keyof typeof SIZES;
}

export function SizedSpinner({ color = 'primary', size = 'medium' }: SizedSpinnerProps) {
  return (
    <CircularProgress color={color} {...SIZES[size]} disableShrink aria-label={i18n.t('global:loading')} />
  );
}
