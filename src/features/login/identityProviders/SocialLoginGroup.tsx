import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { ErrorBoundaryWithFallback } from '../../../ui/feedback/ErrorBoundaryWithFallback';
import { AuthDivider } from '../layout/AuthDivider';
import { AppleSignInButton, GoogleSignInButton } from './SignInButton';

interface SocialLoginGroupProps {
  /** What stands between the buttons and the form: "or", unless it is given. */
  dividerText?: string;
  dividerPosition?: 'top' | 'bottom';
}

/** The ways in that need no password of ours, and what divides them from the form. */
export function SocialLoginGroup({ dividerText, dividerPosition = 'bottom' }: SocialLoginGroupProps) {
  const { t } = useTexts(['auth', 'global']);
  const divider = <AuthDivider>{dividerText ?? t('global:or')}</AuthDivider>;
  return (
    <ErrorBoundaryWithFallback errorMessage={t('could-not-initialize-social-login')}>
      <Group>
        {dividerPosition === 'top' && divider}
        <Buttons>
          <GoogleSignInButton />
          <AppleSignInButton />
        </Buttons>
        {dividerPosition === 'bottom' && divider}
      </Group>
    </ErrorBoundaryWithFallback>
  );
}

const Group = styled.div({
  display: 'grid',
  gap: 16,
  width: '100%',
  // Without a button there is nothing to divide: the server may know of no provider.
  '&:not(:has(button, svg))': { display: 'none' },
});

const Buttons = styled.div({ display: 'flex', gap: 12 });
