/*
 * Draws the phone number of the profile form, its status and the dialog that confirms it.
 * `usePhoneVerificationStatus` names the form field to edit, and the input, its error and its
 * dirty state all go by that name. The label opens the dialog while the number is pending, and is
 * plain text otherwise.
 */
import { useState } from 'react';
import { useFormState } from 'react-hook-form';
import { useTavrinProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { LabelledField } from '../../../ui/forms/LabelledField';
import { PhoneNumberField } from '../../../ui/phone/PhoneNumberField';
import { usePhoneVerificationStatus } from '../../person/shared/usePhoneVerificationStatus';
import { PhoneVerificationDialog } from './PhoneVerificationDialog';
import { ProfileStatusLabel } from './ProfileStatusLabel';
import type { ProfileFields } from './profileFields';

/** The person's phone number, or the new one that has yet to be confirmed. */
export function ProfilePhoneField() {
  const { t } = useTexts(['onboard', 'profile']);
  const profile = useTavrinProfile();
  const phone = usePhoneVerificationStatus();
  const [isDialogOpen, setIsDialogOpen] = useState(false);
  // The name can change while the field is on the page. It is therefore also the input's `key`:
  // React then mounts a new input instead of handing the old one's state to another form field.
  const name = phone.phoneNumberFieldName;
  const { errors, dirtyFields } = useFormState<ProfileFields>({ name, exact: true });
  const label = t('account-creation.enter-phone-number');
  // Says verified for whatever isn't pending, so it must not be shown unless
  // `showPhoneVerificationStatus` allows it.
  const status = phone.isPhonePendingVerification ? (
    <ProfileStatusLabel text={t('account-creation.verify')} onClick={() => setIsDialogOpen(true)} />
  ) : (
    <ProfileStatusLabel text={t('profile:profileManagement.verified')} />
  );
  return (
    <LabelledField name={name} label={label}>
      <PhoneNumberField
        key={name}
        name={name}
        fullWidth
        placeholder={label}
        error={Boolean(errors[name])}
        sx={LIKE_OTHER_FIELDS}
        // The status belongs to the saved number, not to one that has just been typed.
        endAdornment={phone.showPhoneVerificationStatus && !dirtyFields[name] && status}
      />
      <PhoneVerificationDialog
        open={isDialogOpen}
        onClose={() => setIsDialogOpen(false)}
        workerData={profile}
      />
    </LabelledField>
  );
}

/**
 * The input asks for 16 characters of width and grows from there; when the label no longer fits
 * beside it, it wraps. The border colour leaves out the error state, whose own colour it would
 * otherwise cover.
 */
const LIKE_OTHER_FIELDS = {
  // In large letters the status goes below the number.
  '& .MuiInput-root': { flexWrap: 'wrap', justifyContent: 'end', fontSize: '1rem' },
  '& .MuiInput-input': { flex: '1 1 16ch' },
  '& .MuiInput-root:not(.Mui-error)': { borderBottomColor: 'rgba(0, 0, 0, 0.42)' },
};
