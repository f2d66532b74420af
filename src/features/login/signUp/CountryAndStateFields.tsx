/*
 * Binds two selects to the `country` and `state` fields of the form around them, which has to
 * provide its context. The country decides the options and the label of the state, and choosing
 * another country empties the state. Whether a state may stay empty is settled at validation, by
 * asking for the country's list of states.
 */
import { useController, useFormContext } from 'react-hook-form';
import { useTexts } from '../../../i18n/useTexts';
import { LabelledField } from '../../../ui/forms/LabelledField';
import { OptionSelect } from '../../../ui/forms/OptionSelect';
import { useLocationOptions } from '../../../ui/forms/useLocationOptions';
import { useStateFieldLabel } from '../../person/shared/accountFields/accountFieldRules';
import type { ProfileFormValues } from '../context/ProfileFormValues';

/** Where the person lives, for the form around it. */
export function CountryAndStateFields() {
  const { t } = useTexts(['profile', 'onboard']);
  const getStateLabel = useStateFieldLabel();
  const loadOptions = useLocationOptions();
  const { setValue } = useFormContext<ProfileFormValues>();
  const country = useController<ProfileFormValues, 'country'>({ name: 'country', rules: { required: true } });
  // A chosen code passes without loading anything. An empty one passes if the country's list has
  // length 0; when the list can't be loaded the result is undefined, which is not 0, so the field
  // counts as missing.
  const state = useController<ProfileFormValues, 'state'>({
    name: 'state',
    rules: {
      // Some countries have no states to choose from.
      validate: async (code, { country }) =>
        Boolean(code) || (await loadOptions('state', country).catch(() => undefined))?.length === 0,
    },
  });

  // Empties the state along with the change, so that a state of the former country can't be
  // submitted under the new one. A cleared select gives no code, which becomes '' and breaks the
  // `required` rule.
  function chooseCountry(code = '') {
    setValue('state', '');
    country.field.onChange(code);
  }
  const required = t('onboard:account-creation.field-required');
  return (
    <>
      <LabelledField name="country" label={t('profileManagement.country')}>
        <OptionSelect
          useTextField
          required
          isWithoutSession
          optionSet="country"
          placeholder={t('profileManagement.country')}
          inputRef={country.field.ref}
          value={country.field.value}
          onChange={chooseCountry}
          error={Boolean(country.fieldState.error)}
          helperText={country.fieldState.error ? required : ' '}
          data-testid="country"
        />
      </LabelledField>
      <LabelledField name="state" label={getStateLabel(country.field.value)}>
        <OptionSelect
          useTextField
          required
          isWithoutSession
          optionSet="state"
          country={country.field.value}
          placeholder={getStateLabel(country.field.value)}
          inputRef={state.field.ref}
          value={state.field.value}
          onChange={(code) => state.field.onChange(code ?? '')}
          error={Boolean(state.fieldState.error)}
          helperText={state.fieldState.error ? required : ' '}
          data-testid="state"
        />
      </LabelledField>
    </>
  );
}
