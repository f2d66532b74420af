import styled from '@emotion/styled';
import type { ComponentProps, MouseEvent } from 'react';
import { SizedSpinner } from '../feedback/SizedSpinner';

interface ClassicBigButtonProps extends Look, ComponentProps<'button'> {
  /** Shows progress and takes no press. The button keeps the focus. */
  loading?: boolean;
}

interface Look {
  purple?: boolean;
  danger?: boolean;
  white?: boolean;
}

/** The wide call to action of the sign-in pages. */
export function ClassicBigButton({ loading, children, onClick, ...props }: ClassicBigButtonProps) {
  // Enter in a text field presses the submit button too, so this also stops a second submission.
  const ignorePress = (event: MouseEvent) => event.preventDefault();
  return (
    <BigButton
      type="button"
      isLoading={loading}
      aria-busy={loading}
      onClick={loading ? ignorePress : onClick}
      {...props}
    >
      {children}
      {loading && <SizedSpinner size="small" color="inherit" />}
    </BigButton>
  );
}

const BigButton = styled.button<Look & { isLoading?: boolean }>(
  ({ theme, isLoading, purple, danger, white }) => ({
    ...theme.flexCenter,
    gap: 8,
    width: theme.dimensions.classicBigButton.width,
    maxWidth: '100%',
    padding: theme.dimensions.classicBigButton.padding,
    paddingInline: 12,
    overflowWrap: 'anywhere',
    border: 0,
    // Half the height of one line: longer labels would lose their corners.
    borderRadius: `min(${theme.dimensions.classicBigButton.radius}, 13px + 0.625em)`,
    background:
      (purple && theme.colors.classicBigButtonBgDark) ||
      (danger && theme.colors.classicBigButtonBgRed) ||
      theme.colors.classicBigButtonBg,
    color: '#fff',
    fontFamily: theme.fontFamilies.secondary,
    fontSize: '1rem',
    fontWeight: 500,
    lineHeight: 1.25,
    cursor: 'pointer',
    [`@media ${theme.themeDevices.sm}`]: { borderRadius: theme.dimensions.classicBigButton.radiusSmall },
    '&:disabled': { opacity: 0.7, cursor: 'not-allowed' },
    ...(isLoading && { opacity: 0.7, cursor: 'wait' }),
    ...(white && { background: '#f9f9fa', border: '1px solid #dddee0', color: '#53585f' }),
  }),
);
