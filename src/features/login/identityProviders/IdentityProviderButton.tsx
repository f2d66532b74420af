/*
 * Draws the button that both ways of signing in share: a logo, then the provider's value as its
 * label. It keeps no state, so being disabled and what a press does come from the caller through
 * the ordinary button props.
 */
import styled from '@emotion/styled';
import type { ComponentProps } from 'react';
import { IdpType } from '../../../core/vocabulary/IdpType';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { AppleLogo, GoogleLogo } from '../../person/shared/identityProviderLogos';

interface IdentityProviderButtonProps extends ComponentProps<'button'> {
  provider: IdpType;
  fullWidth?: boolean;
}

/** The providers are called by their names in all languages. */
export function IdentityProviderButton({ provider, fullWidth, ...props }: IdentityProviderButtonProps) {
  // The style stands after the spread props, so a `style` from the caller is replaced as a whole,
  // not merged.
  return (
    <Bordered {...props} style={{ width: fullWidth ? '100%' : undefined }}>
      {provider === IdpType.Google && <GoogleLogo />}
      {provider === IdpType.Apple && <AppleLogo />}
      {provider}
    </Bordered>
  );
}

const Bordered = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  flex: 1,
  gap: 8,
  minHeight: 44,
  padding: '8px 12px',
  border: `1px solid ${theme.colors.itemBorder}`,
  borderRadius: 8,
  background: '#fff',
  color: theme.colors.title,
  fontFamily: theme.fontFamilies.secondary,
  fontSize: '0.875rem',
  '&:disabled': { opacity: 0.6 },
}));
