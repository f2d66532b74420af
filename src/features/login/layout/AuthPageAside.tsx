import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import phonePicture from '../pictures/phone.svg?no-inline';
import profilePicture from '../pictures/profile.svg?no-inline';
import { AppLogoIcon } from './AppLogoIcon';

export type AsideType =
  | 'logo'
  /** A narrow strip without a picture. */
  | 'small'
  | 'mobile-promotion'
  | 'create-tavrin-profile'
  /** About a part of the product. */
  | `information-${string}`;

interface AuthPageAsideProps {
  type: AsideType;
  /** The address of a picture that fits the page better than the usual one. */
  picture?: string;
}

/** The strip beside the page's content, on wide screens. */
export function AuthPageAside({ type, picture }: AuthPageAsideProps) {
  return (
    <Aside isSmall={type === 'small'}>
      <AsideContent type={type} picture={picture} />
    </Aside>
  );
}

function AsideContent({ type, picture = profilePicture }: AuthPageAsideProps) {
  if (type === 'small') return null;
  if (type === 'logo') return <AppLogoIcon size={120} />;
  if (type === 'mobile-promotion') {
    return (
      <>
        <Picture url={phonePicture} />
        <MobileAppHint />
      </>
    );
  }
  return (
    <>
      <CornerLogo size={42} />
      <Picture url={picture} />
    </>
  );
}

function MobileAppHint() {
  const { t } = useTexts('onboard');
  return (
    <Hint>
      <b>{t('did-you-know')}</b>
      <br />
      {t('explainers.mobile-app-also-available')}
    </Hint>
  );
}

const Aside = styled.aside<{ isSmall: boolean }>(({ theme, isSmall }) => ({
  display: 'none',
  [`@media ${theme.themeDevices.card}`]: {
    ...theme.flexCenter,
    flexDirection: 'column',
    gap: 32,
    position: 'relative',
    flex: `0 0 ${isSmall ? 12 : 35}%`,
    padding: isSmall ? 0 : 24,
    background: `radial-gradient(circle at 30% 110%, #4f5dba, transparent 60%), ${theme.colors.tavrinColor}`,
  },
}));

/** A background, which phones don't load: they never show it. */
const Picture = styled.div<{ url: string }>(({ url }) => ({
  width: '100%',
  maxWidth: 200,
  aspectRatio: 1,
  background: `center / contain no-repeat url(${JSON.stringify(url)})`,
}));

const CornerLogo = styled(AppLogoIcon)({ position: 'absolute', insetBlockStart: 16, insetInlineStart: 16 });

const Hint = styled.p({
  margin: 0,
  color: '#fff',
  fontSize: '0.875rem',
  lineHeight: 1.5,
  textAlign: 'center',
});
