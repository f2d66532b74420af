import styled from '@emotion/styled';
import { AppLogoIcon } from './AppLogoIcon';

/** On wide screens the strip beside the page has the mark. */
export const AppLogoOnPhone = () => (
  <OnPhone>
    <AppLogoIcon />
  </OnPhone>
);

const OnPhone = styled.div(({ theme }) => ({ [`@media ${theme.themeDevices.card}`]: { display: 'none' } }));
