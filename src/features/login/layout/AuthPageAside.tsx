import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import messagesPicture from '../pictures/messages.svg?no-inline';
import payPicture from '../pictures/pay.svg?no-inline';
import phonePicture from '../pictures/phone.svg?no-inline';
import profilePicture from '../pictures/profile.svg?no-inline';
import schedulePicture from '../pictures/schedule.svg?no-inline';
import timePicture from '../pictures/time.svg?no-inline';
import { AppLogoIcon } from './AppLogoIcon';

const PICTURES: Record<string, string | undefined> = {
  'information-schedule': schedulePicture,
  'information-timeattendance': timePicture,
  'information-rereruzida': payPicture,
  'information-notificationpreferences': messagesPicture,
  'information-communication': messagesPicture,
};

export type AsideType =
  | 'logo'
  /** A narrow strip without a picture. */
  | 'small'
  | 'mobile-promotion'
  | 'create-tavrin-profile'
  /** About a part of the product. */
  | `information-${string}`;

/** The strip beside the page's content, on wide screens. */
export function AuthPageAside({ type }: { type: AsideType }) {
  return (
    <Aside isSmall={type === 'small'}>
      <AsideContent type={type} />
    </Aside>
  );
}

function AsideContent({ type }: { type: AsideType }) {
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
      <Picture url={PICTURES[type] ?? profilePicture} />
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
  [`@media ${theme.themeDevices.sm}`]: {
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
