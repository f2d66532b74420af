/*
 * Lists the consequences of a deletion above the button that starts it. That button is held back
 * twice: by `isReady` until the page has been open for a moment, and by `isBusy` from
 * `useDeleteAccount`, which shows it as loading. What follows the tap is up to `deleteAccount`;
 * this page handles no result itself.
 */
import styled from '@emotion/styled';
import { useState } from 'react';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useInterval } from '../../../core/platform/useInterval';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { CheckMarkIcon } from '../../../ui/icons/CheckMarkIcon';
import { SecurityPageHeader, SecurityPageLayout } from '../layout/SecurityPageLayout';
import { RedCrossIcon, WarningTriangleIcon } from './deletionIcons';
import { useDeleteAccount } from './useDeleteAccount';

/**
 * The button that deletes may lie where the one was that opened the page. It waits this long, so that a slow second tap
 * deletes nothing: nobody can bring an account back.
 */
const QUICK_TAP_MS = 1000;

/** Says what goes with the account and what stays, before anything happens. */
export function DeleteAccountMainPage() {
  const { t } = useTexts('auth');
  const { deleteAccount, isBusy } = useDeleteAccount();
  // Starts as false at each mount, so somebody who leaves the page and opens it again has to wait
  // again.
  const [isReady, setIsReady] = useState(false);
  // The button is disabled at first; after 1000 ms the tick sets `isReady`. The delay then becomes
  // undefined, as one tick is all that is needed.
  useInterval(() => setIsReady(true), isReady ? undefined : QUICK_TAP_MS);
  usePageTitle(t('account-deletion.delete-your-account'));
  return (
    <SecurityPageLayout>
      <SecurityPageHeader>
        <WarningTriangleIcon />
        <h1>{t('account-deletion.delete-your-tavrin-profile')}</h1>
        <p>{t('account-deletion.you-are-trying-to-delete-your-tavrin-profile')}</p>
      </SecurityPageHeader>
      <Consequences>
        <li>
          <CheckMarkIcon />
          {t('account-deletion.delete-all-personal-information-from-tavrin-profile')}
        </li>
        <li>
          <CheckMarkIcon />
          {t('account-deletion.delete-all-tavrin-profile-credentials-and-integrations')}
        </li>
        <li>
          <CheckMarkIcon />
          {t('account-deletion.your-account-and-data-will-be-lost')}
        </li>
        <li>
          <RedCrossIcon />
          {t('account-deletion.any-employment-related-information-will-be-unaffected')}
        </li>
      </Consequences>
      <ClassicBigButton danger disabled={!isReady} loading={isBusy} onClick={deleteAccount}>
        {t('account-deletion.delete-tavrin-profile')}
      </ClassicBigButton>
    </SecurityPageLayout>
  );
}

/**
 * Each item is a row of icon and text. Without `flex: 'none'` the icons would shrink beside a long
 * text that wraps.
 */
const Consequences = styled.ul({
  display: 'grid',
  gap: 16,
  margin: 0,
  padding: 0,
  fontSize: '0.875rem',
  lineHeight: 1.4,
  '& li': { display: 'flex', gap: 12 },
  '& svg': { flex: 'none' },
});
