/*
 * Edits the first and last name of the profile and passes them, trimmed, to useSaveProfilePart,
 * which gets the callback that closes the dialog. Here the update button stays enabled while a
 * name is invalid: handleSubmit then blocks the save and shows the errors at the fields.
 */
import { FormProvider, useForm } from 'react-hook-form';
import { useTavrinProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import type { DialogProps } from '../../../ui/dialogs/useOpenDialog';
import { trimStringFields } from '../../../ui/forms/trimStringFields';
import { useNameFieldRules } from '../../person/shared/accountFields/accountFieldRules';
import { NameField } from '../../person/shared/accountFields/NameField';
import { EditDialog } from './EditDialog';
import { useSaveProfilePart } from './useSaveProfilePart';

export function EditNameDialog({ isOpen, close }: DialogProps<void>) {
  const { t } = useTexts('onboard');
  // Empty strings keep the inputs controlled by the form from the start when the profile has no
  // name yet.
  const { firstName = '', lastName = '' } = useTavrinProfile();
  const rules = useNameFieldRules();
  const { isSaving, save } = useSaveProfilePart(() => close());
  const form = useForm({ defaultValues: { firstName, lastName } });
  const { register, handleSubmit, formState } = form;
  // Reading errors during render subscribes to them; without it the messages wouldn't appear.
  const { errors } = formState;
  return (
    <EditDialog
      isOpen={isOpen}
      close={() => close()}
      title={t('editing-name-title')}
      isUpdateDisabled={isSaving}
      update={handleSubmit((names) => save(trimStringFields(names, ['firstName', 'lastName'])))}
    >
      <FormProvider {...form}>
        <NameField {...register('firstName', rules)} errorText={errors.firstName?.message} />
        <NameField {...register('lastName', rules)} errorText={errors.lastName?.message} />
      </FormProvider>
    </EditDialog>
  );
}
