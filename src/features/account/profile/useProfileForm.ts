import { useEffect, useEffectEvent } from 'react';
import { useFormState } from 'react-hook-form';
import { useSeenAgain } from '../../../core/platform/useSeenAgain';
import { useTavrinProfile } from '../../../core/session/AppContext';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { TYPING_PAUSE_MS } from '../../person/shared/accountFields/accountFieldRules';
import { useReadProfile } from '../../person/shared/useReadProfile';
import {
  findChangedFields,
  PROFILE_FIELD_NAMES,
  type ProfileFields,
  readProfileFields,
  showStoredProfile,
} from './profileFields';

/** The person's profile as a form. It follows the stored one, but for what has been typed. */
export function useProfileForm() {
  const profile = useTavrinProfile();
  const form = useUnmountAwareForm<ProfileFields>({
    mode: 'onChange',
    delayError: TYPING_PAUSE_MS,
    defaultValues: readProfileFields(profile),
  });
  const { isDirty, defaultValues = {} } = useFormState({ control: form.control });

  const followProfile = useEffectEvent(() => {
    const isOutdated = findChangedFields(readProfileFields(profile), defaultValues).length > 0;
    if (isOutdated) showStoredProfile(form, profile);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each other profile is a reason to look.
  useEffect(() => followProfile(), [profile]);
  useSeenAgain(useReadProfile());

  // Something stored may break a rule, which keeps the form from being saved: the person has to see what it is.
  const showStoredFaults = useEffectEvent(() => {
    const typedNames = findChangedFields(form.getValues(), defaultValues);
    form.trigger(PROFILE_FIELD_NAMES.filter((name) => !typedNames.includes(name)));
  });
  useEffect(() => {
    if (isDirty) showStoredFaults();
  }, [isDirty]);

  return form;
}
