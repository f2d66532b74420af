import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { nameCapitals } from '../../../ui/text/letterCase';
import { AuthText } from '../../person/shared/AuthText';
import { useEnterpriseProfile } from '../context/LoginStateContext';
import { AppLogoIcon } from '../layout/AppLogoIcon';

interface EnterpriseHeaderProps {
  logoUrl?: string;
  displayName?: string;
}

/** Whose people sign in here: the enterprise that the props name, else the chosen one, else only the app's mark. */
export function EnterpriseHeader(props: EnterpriseHeaderProps) {
  const { t } = useTexts('auth');
  const enterpriseProfile = useEnterpriseProfile();
  const logoUrl = props.logoUrl ?? enterpriseProfile?.logoUrl;
  const displayName = props.displayName ?? enterpriseProfile?.displayName;
  if (!logoUrl && !displayName) {
    return (
      <>
        <HiddenText as="h1">{t('sign-in')}</HiddenText>
        <AppLogoIcon />
      </>
    );
  }
  return (
    <Header>
      {logoUrl && <Logo src={logoUrl} alt="" />}
      <Name as="h1">{displayName}</Name>
    </Header>
  );
}

const Header = styled.header({ display: 'grid', justifyItems: 'center', gap: 16, width: '100%' });

/** Has its height before the picture has loaded, so that nothing moves. */
const Logo = styled.img({ maxWidth: 140, height: 80, objectFit: 'contain' });

const Name = styled(AuthText)({
  maxWidth: '100%',
  fontWeight: 500,
  overflowWrap: 'anywhere',
  ...nameCapitals,
});
