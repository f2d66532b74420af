import { useForm } from 'react-hook-form';
import { useTavrinProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import type { DialogProps } from '../../../ui/dialogs/openDialog';
import { AuthTextField } from '../../../ui/forms/AuthTextField';
import { trimStringFields } from '../../../ui/forms/trimStringFields';
import { useNameFieldRules } from '../shared/accountFields/accountFieldRules';
import { EditDialog } from './EditDialog';
import { useSaveProfilePart } from './useSaveProfilePart';

export function EditNameDialog({ isOpen, close }: DialogProps<void>) {
  const { t } = useTexts(['onboard', 'global']);
  const { firstName = '', lastName = '' } = useTavrinProfile();
  const rules = useNameFieldRules();
  const { isSaving, save } = useSaveProfilePart(() => close());
  const { register, handleSubmit, formState } = useForm({ defaultValues: { firstName, lastName } });
  const { errors } = formState;
  return (
    <EditDialog
      isOpen={isOpen}
      close={() => close()}
      title={t('editing-name-title')}
      isUpdateDisabled={isSaving}
      update={handleSubmit((names) => save(trimStringFields(names, ['firstName', 'lastName'])))}
    >
      <AuthTextField
        {...register('firstName', rules)}
        required
        placeholder={t('global:first-name')}
        errorText={errors.firstName?.message}
        autoComplete="new-password"
        attributes={{ 'data-testid': 'firstName' }}
      />
      <AuthTextField
        {...register('lastName', rules)}
        required
        placeholder={t('global:last-name2')}
        errorText={errors.lastName?.message}
        autoComplete="new-password"
        attributes={{ 'data-testid': 'lastName' }}
      />
    </EditDialog>
  );
}
