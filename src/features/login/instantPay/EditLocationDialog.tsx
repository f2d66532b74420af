/*
 * Edits the country and state of the profile in a form that CountryAndStateFields reaches through
 * FormProvider. A valid submit goes to useSaveProfilePart, which gets the callback that closes the
 * dialog.
 */
import { FormProvider, useForm } from 'react-hook-form';
import { useTavrinProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import type { DialogProps } from '../../../ui/dialogs/useOpenDialog';
import { getDefaultCountryCode } from '../../../ui/forms/useLocationOptions';
import { CountryAndStateFields } from '../signUp/CountryAndStateFields';
import { EditDialog } from './EditDialog';
import { useSaveProfilePart } from './useSaveProfilePart';

export function EditLocationDialog({ isOpen, close }: DialogProps<void>) {
  const { t } = useTexts('onboard');
  const { country, state = '' } = useTavrinProfile();
  const { isSaving, save } = useSaveProfilePart(() => close());
  // An empty country is replaced by the default one too, but an absent state becomes an empty
  // string. Both are read once: a later change of the profile doesn't reset the form.
  const form = useForm({ defaultValues: { country: country || getDefaultCountryCode(), state } });
  return (
    <EditDialog
      isOpen={isOpen}
      close={() => close()}
      title={t('editing-state-title')}
      isUpdateDisabled={isSaving || !form.formState.isValid}
      update={form.handleSubmit(save)}
    >
      <FormProvider {...form}>
        <CountryAndStateFields />
      </FormProvider>
    </EditDialog>
  );
}
