/*
 * Binds the recipients picker to the `options` field of the surrounding form, so that an empty
 * list fails validation with the "required" text.
 */
import { useController, useFormContext } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { RecipientsPicker } from '../../recipients/RecipientsPicker';
import type { AnnouncementFields } from './announcementFields';

export function AnnouncementRecipientsField() {
  const { t } = useTexts('messenger');
  const { field, fieldState } = useController<AnnouncementFields, 'options'>({
    name: 'options',
    rules: { validate: (options) => options.length > 0 || t('required') },
  });
  // `getValues` does not subscribe, so a change of `hasRoleGroups` alone would not render this
  // field again.
  const { getValues } = useFormContext<AnnouncementFields>();
  return (
    <RecipientsPicker
      id="announcement-recipients"
      displayType="announcement"
      hasRoleGroups={getValues('hasRoleGroups')}
      autocompleteValue={field.value}
      onChange={field.onChange}
      error={fieldState.error?.message}
    />
  );
}
