/*
 * Holds the whole search behind the company form, from the typed or scanned name to the next page.
 * Both ways in meet in run, which looks the company up, checks it, asks the person, applies the
 * choice and moves on; a failure on the way ends as a message on the field. After a yes, a company
 * with its own sign-in page skips the profile and leads towards that page, while another has its
 * profile loaded first and then goes to onNext. The text and the chosen company live in the shared
 * login state, so they outlast the page.
 */
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useOneAtATime } from '../../../core/platform/useOneAtATime';
import { useAppContext } from '../../../core/session/AppContext';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { useOpenDialog } from '../../../ui/dialogs/useOpenDialog';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { useSignInApi } from '../../person/shared/signInApi';
import { discoverEnterprise, type EnterpriseMetaData } from '../api/enterpriseCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useWhileShown } from '../context/useWhileShown';
import { describeSearchFailure } from './describeSearchFailure';
import { readScannedName } from './readScannedName';
import { findSsoAddress, useSsoRedirect } from './singleSignOn';
import { useApplyEnterpriseMetaData } from './useApplyEnterpriseMetaData';
import { useLoadEnterpriseProfile } from './useLoadEnterpriseProfile';

export interface FindEnterpriseOptions {
  /** Called when the enterprise is chosen and its profile is there. */
  onNext?: (enterpriseName: string) => void;
  /** The search is part of creating a personal profile. */
  isAccountCreation?: boolean;
  /** Off, the next start of the app knows nothing of the choice. */
  storeSelectedEnterprise?: boolean;
  /** Says why a found enterprise can't be chosen, if so. */
  enterpriseProfileValidator?: (enterpriseName: string) => string | undefined;
}

/** Finds an enterprise by its name or a scanned code. Whoever searches is asked before anything goes to its address. */
export function useFindEnterprise({
  onNext,
  isAccountCreation = false,
  storeSelectedEnterprise = true,
  enterpriseProfileValidator,
}: FindEnterpriseOptions) {
  const { isConsole, getAppState } = useAppContext();
  const { state, update } = useLoginStateContext();
  const api = useSignInApi();
  const navigate = useNavigate();
  const redirectToSso = useSsoRedirect();
  const applyMetaData = useApplyEnterpriseMetaData();
  const loadEnterpriseProfile = useLoadEnterpriseProfile();
  const whileShown = useWhileShown();
  const openDialog = useOpenDialog();
  const [isBusy, setIsBusy] = useState(false);
  const form = useUnmountAwareForm({ defaultValues: { enterprise: state.companySearch ?? '' } });
  const { errors, isDirty } = form.formState;
  // Somebody sent here with an unknown company sees the message at once, until the text differs
  // from the one the field began with.
  const arrivalError = state.isCompanyUnknown && !isDirty ? describeSearchFailure() : undefined;

  // A camera may read a code twice before the page is drawn anew.
  const run = useOneAtATime(async (find: () => Promise<EnterpriseMetaData | undefined>) => {
    setIsBusy(true);
    form.clearErrors();
    try {
      const found = await whileShown(find());
      // An answer without a name counts as unknown, so both undefined and {} lead to the not-found
      // message.
      const problem = found?.enterpriseName
        ? enterpriseProfileValidator?.(found.enterpriseName)
        : describeSearchFailure();
      if (problem) form.setError('enterprise', { message: problem });
      else if (found && (await ask(found))) {
        await whileShown(choose(found));
        // Must wait for choose, since onNext is promised a loaded profile.
        goOn(found);
      }
    } catch (error) {
      form.setError('enterprise', { message: describeSearchFailure(error) });
    }
    setIsBusy(false);
  });

  const ask = (enterprise: EnterpriseMetaData) =>
    openDialog(async () => (await import('./FoundEnterpriseDialog')).FoundEnterpriseDialog, {
      enterprise,
      hasSso: Boolean(findSsoAddress(enterprise, isConsole)),
      isAccountCreation,
    });

  async function choose(enterprise: EnterpriseMetaData) {
    const { enterpriseProfile, enterpriseMetaData } = state;
    const current = { enterpriseProfile, enterpriseMetaData };
    // Keeps the first company of a signed-in person: after A, then B, then C, ownEnterprise is
    // still A, as ?? doesn't overwrite it.
    if (getAppState().sessionId) update({ ownEnterprise: state.ownEnterprise ?? current });
    // Comes before the profile is loaded, so that the API path is already that of the new company;
    // a throw here skips both the loading and the storing.
    applyMetaData(enterprise);
    // No profile is loaded and nothing is stored when the company signs its people in itself.
    if (findSsoAddress(enterprise, isConsole)) return;
    const { enterpriseName = '' } = enterprise;
    await loadEnterpriseProfile(enterpriseName);
    if (storeSelectedEnterprise) {
      // Both or none: the next password must not go to the data centre of another company.
      appKeyValueStore.set(StorageKey.EnterpriseMetaData, enterprise);
      appKeyValueStore.set(StorageKey.SelectedEnterprise, enterpriseName);
    }
  }

  function goOn(enterprise: EnterpriseMetaData) {
    if (!findSsoAddress(enterprise, isConsole)) onNext?.(enterprise.enterpriseName ?? '');
    else if (isAccountCreation) navigate(LoginRoutes.SsoSignIn);
    else redirectToSso(enterprise);
  }

  useIntegrationEvent(INTEGRATION_EVENTS.login.QRCodeScanned, (text) =>
    run(async () => {
      // A code without a usable name gives undefined, which run reports like a company that wasn't
      // found.
      const enterpriseName = readScannedName(text);
      return enterpriseName ? discoverEnterprise(api, { enterpriseName }) : undefined;
    }),
  );

  const submit = form.handleSubmit(({ enterprise }) => {
    // Spaces inside the name go as well as those around it: " Harbor LANE" becomes harborlane.
    const enterpriseName = enterprise.replace(/\s/g, '').toLowerCase();
    // Whitespace alone ends here, and the host is asked to scan instead.
    if (!enterpriseName) return dispatchIntegrationEvent(INTEGRATION_EVENTS.login.scanQRCode);
    // Stores the text as typed, not the cleaned name, and drops the message that an unknown
    // company brought along.
    update({ companySearch: enterprise, isCompanyUnknown: false });
    return run(() => discoverEnterprise(api, { enterpriseName }));
  });

  return {
    field: form.register('enterprise', {
      // Keeps the text for whoever comes back from another page.
      onBlur: (event) => update({ companySearch: event.target.value }),
    }),
    submit,
    isBusy,
    isEmpty: !form.watch('enterprise').trim(),
    errorText: errors.enterprise?.message ?? arrivalError,
  };
}
