/*
 * Lets the writer choose a category and keeps it in the `category` field of the form around it, so
 * it must be rendered inside a form provider.
 */
import { useController, useFormContext } from 'react-hook-form';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { OptionSelect } from '../../../ui/forms/OptionSelect';
import type { PostFields } from './postFields';

export function CategoryField() {
  const { t } = useTexts(['feed', 'global']);
  const { control } = useFormContext<PostFields>();
  const { field } = useController({ control, name: 'category' });
  // The values go into the form as they are; only the labels are translated.
  const options = [
    { value: 'Appreciation', label: t('category.Appreciation') },
    { value: 'Celebration', label: t('category.Celebration') },
    { value: 'Promotion', label: t('category.Promotion') },
    { value: 'Recognition', label: t('category.Recognition') },
  ];
  // The entry that clears the choice is offered only once there is one. No choice is kept as an
  // empty string, also when the select reports none.
  return (
    <OptionSelect
      fullWidth={!useIsConsole()}
      height={44}
      placeholder={t('global:category')}
      options={field.value ? [{ value: '', label: t('global:clear') }, ...options] : options}
      value={field.value}
      onChange={(category) => field.onChange(category ?? '')}
    />
  );
}
