/*
 * Lays out the fields of the profile form and ties those that depend on the country to it. The
 * fields find the form through its context, so a form provider has to stand around the list. The
 * chosen country decides which states are offered and how the fields for state and zip are
 * labelled, and choosing one empties the state.
 */
import styled from '@emotion/styled';
import { memo } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTexts } from '../../../i18n/useTexts';
import { useNameFieldRules } from '../../person/shared/accountFields/accountFieldRules';
import { ProfileEmailField } from './ProfileEmailField';
import { ProfilePhoneField } from './ProfilePhoneField';
import { ProfileSelect } from './ProfileSelect';
import { ProfileTextField } from './ProfileTextField';
import type { ProfileFields } from './profileFields';

/** Memoized: the first letter that somebody types changes the form's state, and would draw every field again. */
export const ProfileFieldList = memo(function ProfileFieldList() {
  const { t } = useTexts('profile');
  // `setValue` empties the state once a country is chosen, because a state of the former country
  // would otherwise be saved with the new one. With `shouldDirty` the form counts that as a
  // change: going from US with NY to CA leaves CA with an empty state.
  const { control, setValue } = useFormContext<ProfileFields>();
  // Draws the list again when the country changes, in spite of `memo`, which only holds off draws
  // that come from the parent.
  const country = useWatch({ control, name: 'country' });
  const nameRules = useNameFieldRules();
  // Only the exact code CA gives the labels for province and postal code. Any other value, an
  // empty one included, gives state and zip code.
  const isCanada = country === 'CA';
  return (
    <Fields>
      <ProfileTextField
        name="firstName"
        rules={nameRules}
        placeholder={t('profileManagement.first-name')}
        halved
      />
      <ProfileTextField
        name="lastName"
        rules={nameRules}
        placeholder={t('profileManagement.last-name')}
        halved
      />
      <ProfileTextField name="nickName" placeholder={t('profileManagement.nickname')} />
      <ProfilePhoneField />
      <ProfileEmailField />
      <ProfileTextField name="address1" placeholder={t('profileManagement.home-address')} />
      <ProfileTextField name="address2" placeholder={`${t('profileManagement.home-address')} 2`} />
      <ProfileTextField name="city" placeholder={t('profileManagement.city')} />
      <ProfileSelect
        name="state"
        optionSet="state"
        country={country}
        placeholder={isCanada ? t('profileManagement.province') : t('profileManagement.state')}
        halved
      />
      <ProfileTextField
        name="zip"
        placeholder={isCanada ? t('profileManagement.postal-code') : t('profileManagement.zip-code')}
        halved
      />
      <ProfileSelect
        name="country"
        optionSet="country"
        placeholder={t('profileManagement.country')}
        onChoose={() => setValue('state', '', { shouldDirty: true })}
      />
    </Fields>
  );
});

const Fields = styled.div({ display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between' });
