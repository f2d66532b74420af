import styled from '@emotion/styled';
import { AppLogoIcon } from './AppLogoIcon';

/** The picture beside the page's content, on wide screens. */
export function AuthPageAside() {
  return (
    <Aside aria-hidden>
      <AppLogoIcon size={120} />
    </Aside>
  );
}

const Aside = styled.aside(({ theme }) => ({
  display: 'none',
  [`@media ${theme.themeDevices.sm}`]: {
    ...theme.flexCenter,
    flex: '0 0 35%',
    background: `radial-gradient(circle at 30% 110%, #4f5dba, transparent 60%), ${theme.colors.tavrinColor}`,
  },
}));
