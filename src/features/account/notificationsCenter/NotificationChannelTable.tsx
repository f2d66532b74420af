/*
 * Shows one table row per notification type and one column per channel that is on offer, with a
 * checkbox where they meet. Rows, loading state and the push permission come from the shared
 * notifications center state, while the contact checks come from the profile hooks. A change in a
 * cell takes one of two paths: if the channel still needs preparation, that step runs and nothing
 * is saved; otherwise the changed row goes to the save hook. The only local state is whether the
 * dialog for enabling push is open.
 */
import styled from '@emotion/styled';
import { useState } from 'react';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { EmptyState } from '../../../ui/feedback/EmptyState';
import { ListItems } from '../../../ui/feedback/ListItems';
import { Loader } from '../../../ui/feedback/Loader';
import { EnableNotificationsDialog } from '../../person/shared/notifications/EnableNotificationsDialog';
import { useSaveNotificationSubscription } from '../../person/shared/notifications/useNotificationSubscriptions';
import { useNotificationsCenterState } from '../../person/shared/notifications/useNotificationsCenter';
import { usePhoneVerificationStatus } from '../../person/shared/usePhoneVerificationStatus';
import type { NotificationSubscription } from '../../person/state/notificationsCenterSlice';
import { ChannelCheckboxCell } from './ChannelCheckboxCell';
import type { ContactItem } from './useContactItems';
import { useIsEmployeeOwnedEmailVerified } from './useIsEmployeeOwnedEmailVerified';

interface NotificationChannelTableProps {
  disabled?: boolean;
  /** Called for a channel that lacks a confirmed address or number: explains what to do. */
  upsertContactInfo: (type: ContactItem['type']) => void;
}

/** Which notification comes on which channel. */
export function NotificationChannelTable({
  disabled = false,
  upsertContactInfo,
}: NotificationChannelTableProps) {
  const { t } = useTexts(['notificationsCenter', 'om', 'global']);
  const isConsole = useIsConsole();
  const { tableData, tableDataLoading, notificationsEnabled } = useNotificationsCenterState();
  const { isPhonePendingVerification } = usePhoneVerificationStatus();
  const isEmailVerified = useIsEmployeeOwnedEmailVerified();
  const save = useSaveNotificationSubscription();
  // Set to true only by the push column's preparation step, and back to false when the dialog
  // closes.
  const [isEnabling, setIsEnabling] = useState(false);
  // These early returns stand below the hooks, because React needs the same hooks in the same
  // order on each render.
  if (tableDataLoading) return <Loader blocking={false} />;
  if (!tableData.length) return <EmptyState>{t('global:nodata')}</EmptyState>;

  // A `prepare` of undefined means the channel is ready and its checkboxes save directly. `as
  // const` keeps `key` and `enabledBy` as literal types, so they can index a subscription row
  // below.
  const channels = [
    {
      key: 'isPushNotificationSubscribed',
      enabledBy: 'isPushEnabled',
      name: t('om:notification'),
      isShown: !isConsole,
      prepare: notificationsEnabled ? undefined : () => setIsEnabling(true),
    },
    {
      key: 'isEmailSubscribed',
      enabledBy: 'isEmailEnabled',
      name: t('global:email'),
      isShown: true,
      prepare: isEmailVerified ? undefined : () => upsertContactInfo('email'),
    },
    {
      key: 'isSmsSubscribed',
      enabledBy: 'isSMSEnabled',
      name: t('sms'),
      isShown: tableData.some(({ isSMSEnabled }) => isSMSEnabled),
      prepare: isPhonePendingVerification ? () => upsertContactInfo('phone') : undefined,
    },
  ] as const;
  // The header, the cells and the column count are all built from this list, so they stay aligned.
  // On the console with no row that offers SMS, only email is left, and the table has 1 + 1 = 2
  // columns.
  const shown = channels.filter(({ isShown }) => isShown);

  // The save gets the whole row with one flag replaced: ticking email sends all fields of the row
  // with `isEmailSubscribed` true. A preparation step ignores the new checkbox value.
  const drawRow = (row: NotificationSubscription) => (
    <tr>
      <th scope="row">{row.label}</th>
      {shown.map(({ key, enabledBy, name, prepare }) => (
        <ChannelCheckboxCell
          key={key}
          name={`${row.label}: ${name}`}
          isOffered={row[enabledBy]}
          isChecked={row[key]}
          disabled={disabled}
          // A channel that can't reach the worker yet has to be made ready first, even to unsubscribe from it.
          onChange={prepare ?? ((isChecked) => save({ ...row, [key]: isChecked }))}
        />
      ))}
    </tr>
  );
  return (
    <>
      <Table>
        <thead>
          <tr>
            <th scope="col">{t('type-of-notification')}</th>
            {shown.map(({ key, name }) => (
              <th key={key} scope="col" data-faint={key === 'isSmsSubscribed' && isPhonePendingVerification}>
                {name}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          <ListItems items={tableData} keyOf={({ jobType }) => jobType} columns={shown.length + 1}>
            {drawRow}
          </ListItems>
        </tbody>
      </Table>
      <EnableNotificationsDialog isOpen={isEnabling} close={() => setIsEnabling(false)} />
    </>
  );
}

/**
 * Channel columns take 15% each and the names take the rest: with three channels, about 55% is
 * left for the first column.
 */
const Table = styled.table(({ theme }) => ({
  width: '100%',
  borderCollapse: 'collapse',
  color: theme.colors.title,
  fontSize: '0.875rem',
  lineHeight: 1.3,
  tr: { height: 61 },
  'tr + tr, tbody tr': { borderBlockStart: `1px solid ${theme.colors.divider}` },
  'th, td': {
    width: '15%',
    padding: 4,
    fontWeight: 400,
    verticalAlign: 'middle',
    textAlign: 'center',
  },
  // The names of the notifications break before a channel leaves the screen.
  'th:first-of-type': {
    width: 'auto',
    paddingInlineStart: 16,
    textAlign: 'start',
    hyphens: 'auto',
    overflowWrap: 'anywhere',
  },
  thead: { fontSize: '0.75rem', 'th:first-of-type': { fontWeight: 700 } },
  'td label': { justifyContent: 'center', minWidth: 44, marginInline: 'auto' },
  '[data-faint=true]': { opacity: 0.4 },
}));
