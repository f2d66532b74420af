import styled from '@emotion/styled';
import { useNavigate } from 'react-router';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { UnderlinedText } from '../../person/shared/AuthLinkText';
import { AuthText } from '../../person/shared/AuthText';
import { LoginRoutes } from '../context/LoginRoutes';

/** Leads to the support form. The console has help of its own. */
export function NeedHelpLink() {
  const { t } = useTexts('auth');
  const isConsole = useIsConsole();
  const navigate = useNavigate();
  if (isConsole) return null;
  return (
    <AuthText as="p" small>
      <Link onClick={() => navigate(LoginRoutes.FeedbackForm)}>{t('need-help')}</Link>
    </AuthText>
  );
}

/** Small words, but room for a thumb. */
const Link = styled(UnderlinedText)({ padding: 8 });
