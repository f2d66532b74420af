/*
 * Confirms that the profile is gone and offers one way out. Its button uses the same closer that
 * `DeleteAccountSection` gives to its dialog and cover page, so both ways of leaving act alike.
 */
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { SuccessCheckIcon } from '../../person/shared/pageIcons';
import { SecurityPageHeader, SecurityPageLayout } from '../layout/SecurityPageLayout';
import { useCloseDeleteAccount } from './useCloseDeleteAccount';

export function AccountDeletedPage() {
  // Keys without a prefix belong to `auth`; those of `global` carry theirs.
  const { t } = useTexts(['auth', 'global']);
  const close = useCloseDeleteAccount();
  usePageTitle('');
  return (
    <SecurityPageLayout>
      <SecurityPageHeader>
        <SuccessCheckIcon />
        <h1>{t('account-deletion.your-tavrin-profile-is-now-deleted')}</h1>
      </SecurityPageHeader>
      <ClassicBigButton purple onClick={close}>
        {t('global:exit')}
      </ClassicBigButton>
    </SecurityPageLayout>
  );
}
