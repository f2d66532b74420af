/*
 * Draws a white tick on a disc in the theme's success colour, with the caller's words beside it.
 */
import { useTheme } from '@emotion/react';
import type { ReactNode } from 'react';
import { Icon } from '../../../ui/icons/Icon';
import { OutcomeLine } from './OutcomeLine';

/** Says that the server has stored a punch. */
export function SuccessMessage({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  // The `status` role lets screen readers announce the message without interrupting, unlike the
  // `alert` of a failure.
  return (
    <OutcomeLine role="status">
      <Icon color="#fff">
        <circle cx="12" cy="12" r="12" fill={colors.success} stroke="none" />
        <path d="m7 12.5 3.5 3.5L17 8.5" />
      </Icon>
      {children}
    </OutcomeLine>
  );
}
