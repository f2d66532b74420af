/*
 * Advertises the personal profile and leads on to the form for it. Having a session decides three
 * things: which form comes next, whether there is a way back, and whether the step can be skipped.
 */
import styled from '@emotion/styled';
import { useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useHasSession } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { AuthText } from '../../person/shared/AuthText';
import { LoginRoutes } from '../context/LoginRoutes';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { SkipForNowLink } from '../layout/SkipForNowLink';
import profilePicture from '../pictures/profile.svg';

/** What awaits somebody who creates a personal profile. */
export function TavrinProfileAdvertPage() {
  const { t } = useTexts(['onboard', 'auth']);
  const hasSession = useHasSession();
  const navigate = useNavigate();
  // The two targets can't be swapped: `CreateProfile` asks for a new account and redirects whoever
  // has a session to the login route, so a signed-in person goes to the setup instead.
  const nextPage = hasSession ? LoginRoutes.SetupTavrinProfile : LoginRoutes.CreateProfile;
  usePageTitle(t('create-profile'));
  // Without a session, Back goes one step through the history, for instance to the employer
  // search. With one, `onBack` is undefined and the skip link below the button is the way past
  // this page.
  return (
    <AuthPageLayout asideType="create-tavrin-profile" onBack={hasSession ? undefined : () => navigate(-1)}>
      <AuthPageContent id="tavrin-profile-advert-page" data-testid="tavrin-profile-advert">
        <Illustration className="create-tavrin-profile" />
        <Words>
          <AuthText as="h1">
            <b>{t('tavrin-profile-advert.title')}</b>
          </AuthText>
          <AuthText as="p" medium>
            {t('tavrin-profile-advert.description')}
          </AuthText>
        </Words>
        <ClassicBigButton purple onClick={() => navigate(nextPage)}>
          {t('auth:create-tavrin-profile')}
        </ClassicBigButton>
        {hasSession && <SkipForNowLink />}
      </AuthPageContent>
    </AuthPageLayout>
  );
}

/** Wide screens have a picture beside the page. */
const Illustration = styled.div(({ theme }) => ({
  width: '100%',
  height: '45vh',
  marginBlockStart: -48,
  background: `center / 60% no-repeat url(${JSON.stringify(profilePicture)}), linear-gradient(#242365, #4f5dba)`,
  [`@media ${theme.themeDevices.card}`]: { display: 'none' },
}));

/**
 * Insets the words alone, while the illustration above them keeps the full width.
 */
const Words = styled.div({ display: 'grid', gap: 12, paddingInline: 24 });
