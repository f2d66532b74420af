import styled from '@emotion/styled';
import { useNavigate } from 'react-router';
import { useTexts } from '../../../i18n/useTexts';
import { LoginRoutes } from '../context/LoginRoutes';
import { UnderlinedText } from './AuthLinkText';
import { AuthText } from './AuthText';

/** Leads to the support form. */
export function NeedHelpLink() {
  const { t } = useTexts('auth');
  const navigate = useNavigate();
  return (
    <AuthText as="p" small>
      <Link onClick={() => navigate(LoginRoutes.FeedbackForm)}>{t('need-help')}</Link>
    </AuthText>
  );
}

/** Small words, but room for a thumb. */
const Link = styled(UnderlinedText)({ padding: 8 });
