/*
 * Lists the details to be shared with the partner as rows of a definition list. Name and email
 * come from the session's profile, company and employee ID from the engagement, and the bank rows
 * from the consent details. Editing happens elsewhere: the parent hands in the `edit...`
 * callbacks, and a row without one only shows its value. The state and bank rows appear only when
 * there is a need or a value for them.
 */
import styled from '@emotion/styled';
import { useAppState, useTavrinProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useOwnDialog } from '../../../ui/dialogs/useOwnDialog';
import { useStateFieldLabel } from '../../person/shared/accountFields/accountFieldRules';
import type { WorkerEngagementInfo } from '../context/LoginState';
import { BankAccountInfoButton } from './BankAccountInfoButton';
import { ConnectField } from './ConnectField';
import { fieldIcons, GlobeIcon } from './connectIcons';
import type { useConnectDetails } from './useConnectDetails';
import type { useFieldDialogs } from './useFieldDialogs';

/**
 * Tied to the return types of both hooks, so the parent can spread their results into the props,
 * and a change to either hook shows up here as a type error. `isOpen` is left out because the list
 * doesn't depend on whether a dialog is open.
 */
interface SharedDetailsProps
  extends ReturnType<typeof useConnectDetails>,
    Omit<ReturnType<typeof useFieldDialogs>, 'isOpen'> {
  engagement: WorkerEngagementInfo;
}

/**
 * Imported on demand: the dialog's module is loaded when the info button is first used, not
 * together with this list.
 */
const loadBankDialog = async () => (await import('./BankInfoDialog')).BankInfoDialog;

/** What the partner gets to know. The worker can put the personal part of it right. */
export function SharedDetails(props: SharedDetailsProps) {
  const { engagement, consent, countryName, stateName, needsState } = props;
  const { editName, editEmail, editLocation } = props;
  const { t } = useTexts(['onboard', 'op']);
  // Either name may be missing; filtering before the join means that "Ana" without a last name is
  // shown without a trailing space. `country` only picks the wording of the state label, while the
  // country row shows `countryName`.
  const { firstName, lastName, email, country } = useTavrinProfile();
  const getStateLabel = useStateFieldLabel();
  const openDialog = useOwnDialog();
  // Falls back to an empty string, so that the bank dialog gets a string even without enterprise
  // data.
  const enterpriseName = useAppState().enterpriseData?.displayName ?? '';
  return (
    <List>
      <ConnectField
        icon={<fieldIcons.person />}
        title={t('op:em.name')}
        value={[firstName, lastName].filter(Boolean).join(' ')}
        edit={editName}
      />
      <ConnectField
        required
        icon={<fieldIcons.email />}
        title={t('account-creation.email')}
        value={email}
        description={t('instant-pay.the-email-address-will-be-used-to-send-out')}
        edit={editEmail}
      />
      <ConnectField
        icon={<fieldIcons.company />}
        title={t('account-creation.company')}
        value={engagement.enterpriseDisplayName}
      />
      <ConnectField
        icon={<fieldIcons.employeeId />}
        title={t('account-creation.employee-id')}
        value={engagement.employeeId}
      />
      {needsState && (
        <ConnectField
          required
          icon={<fieldIcons.pin />}
          title={getStateLabel(country)}
          value={stateName}
          edit={editLocation}
        />
      )}
      <ConnectField
        required
        icon={<GlobeIcon />}
        title={t('op:loc.country')}
        value={countryName}
        edit={editLocation}
      />
      {consent?.bankName && (
        <ConnectField
          icon={<fieldIcons.bank />}
          title={t('instant-pay.bank-name')}
          value={consent.bankName}
        />
      )}
      {consent?.maskedBankAccountInformation && (
        <ConnectField
          icon={<fieldIcons.account />}
          title={t('instant-pay.bank-account')}
          value={consent.maskedBankAccountInformation}
        >
          <BankAccountInfoButton onClick={() => openDialog(loadBankDialog, { enterpriseName })} />
        </ConnectField>
      )}
    </List>
  );
}

const List = styled.dl({ display: 'grid', gap: 14, width: '100%', margin: 0 });
