import styled from '@emotion/styled';
import { Icon, type IconProps } from '../../../ui/icons/Icon';

/** The logo of an enterprise in a frame. */
export function EnterpriseLogoBox({ logoUrl }: { logoUrl?: string }) {
  return <Frame>{logoUrl ? <img src={logoUrl} alt="" /> : <DefaultEnterpriseLogo />}</Frame>;
}

/** Stands in for the logo of an enterprise that has none. */
export function DefaultEnterpriseLogo(props: IconProps) {
  return (
    <Icon size={32} color="#8694AB" strokeWidth={1.5} {...props}>
      <path d="M4 12v8h16v-8M10 20v-5h4v5M5 4h14l2 5a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0Z" />
    </Icon>
  );
}

const Frame = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  flexShrink: 0,
  width: 100,
  height: 50,
  padding: 4,
  border: `1px solid ${theme.colors.divider}`,
  borderRadius: 6,
  overflow: 'hidden',
  background: '#fff',
  img: { maxWidth: '100%', maxHeight: '100%' },
}));
