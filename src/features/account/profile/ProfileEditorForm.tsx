/*
 * Puts the profile form together and connects it with the host, which owns the save button.
 * ProfileEditorForm provides the form, and ProfileEditor below it reads its state and tells the
 * host whether saving is possible. Saves come in as the host's event, as a submit from the
 * keyboard or as a passed captcha, and all end in the same save. If that leaves a
 * profileToBeUpdated, a step for the code opens and saving rests until it is confirmed or
 * forgotten.
 */
import styled from '@emotion/styled';
import Alert from '@mui/material/Alert';
import { memo, useEffect, useState } from 'react';
import { FormProvider, useFormState } from 'react-hook-form';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { Loader } from '../../../ui/feedback/Loader';
import { useSubmit } from '../../../ui/forms/useSubmit';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { LeaveProfileDialog } from './LeaveProfileDialog';
import { MealWaiverLine } from './MealWaiverLine';
import { ProfileFieldList } from './ProfileFieldList';
import { ProfilePictures } from './ProfilePictures';
import { ProfileUpdateTwoFactorStep } from './ProfileUpdateTwoFactorStep';
import type { ProfileFields } from './profileFields';
import { useProfileForm } from './useProfileForm';
import { useSaveProfile } from './useSaveProfile';

interface ProfileEditorFormProps {
  canUploadAvatar: boolean;
}

export function ProfileEditorForm(props: ProfileEditorFormProps) {
  return (
    <FormProvider {...useProfileForm()}>
      <ProfileEditor {...props} />
    </FormProvider>
  );
}

const { disableSave, onSave, refresh } = INTEGRATION_EVENTS.mobileProfileManagement;

/**
 * With memo, a new render of ProfileEditorForm alone does not redraw the editor; its own state and
 * the contexts it reads still do.
 */
const ProfileEditor = memo(function ProfileEditor({ canUploadAvatar }: ProfileEditorFormProps) {
  const { t } = useTexts(['profile', 'global']);
  const { isDirty, isValid } = useFormState<ProfileFields>();
  const [isAvatarUploading, setIsAvatarUploading] = useState(false);
  const { save, profileToBeUpdated, forgetChange, confirmChange } = useSaveProfile();
  const isRefreshing = useProfileRefresh();
  // A save would lack the picture, or be undone by the older profile that is on its way.
  const isLoading = isAvatarUploading || isRefreshing;
  // The host's button stays in sight while people enter a code: another save would have a second code sent.
  const canSave = !isLoading && !profileToBeUpdated;
  // The wrapper calls save without arguments, so nothing that useSubmit hands over can be taken
  // for a captcha token. The second function is needed because the host can raise onSave even
  // while its button should be off.
  const { submit, isSending } = useSubmit<ProfileFields>(
    () => save(),
    () => canSave,
  );

  const isSaveDisabled = !isDirty || !isValid || isSending || !canSave;
  // The host hears the state after the first render and then when it changes. An untouched form
  // starts as disabled, since isDirty is false.
  useEffect(() => dispatchIntegrationEvent(disableSave, isSaveDisabled), [isSaveDisabled]);
  useIntegrationEvent(onSave, submit);
  // Goes to save directly and not through submit, so the form is sent as it stands. An answer is
  // ignored when nothing has changed or while a code is awaited.
  useIntegrationEvent(INTEGRATION_EVENTS.login.captchaPassed, (captchaToken) => {
    if (isDirty && !profileToBeUpdated) save(captchaToken);
  });

  return (
    <>
      <Form
        noValidate
        onSubmit={(event) => {
          // Otherwise the browser would send the form itself and load the page anew.
          event.preventDefault();
          submit();
        }}
      >
        <HiddenText as="h1">{t('global:profile')}</HiddenText>
        {canUploadAvatar && <ProfilePictures onFileLoading={setIsAvatarUploading} />}
        <Content>
          <Alert variant="outlined" severity="info" sx={{ fontSize: '0.875rem' }}>
            {t('profileManagement.changes-you-make-on-your-tavrin-profile')}
          </Alert>
          <ProfileFieldList />
          <MealWaiverLine />
        </Content>
        {/* Lets the keyboard's "Go" save: the button that people see is the host's. */}
        <button type="submit" hidden />
      </Form>
      {(isSending || isLoading) && <Loader />}
      {profileToBeUpdated && (
        <ProfileUpdateTwoFactorStep
          profileToBeUpdated={profileToBeUpdated}
          onConfirm={confirmChange}
          onClose={forgetChange}
        />
      )}
      <LeaveProfileDialog />
    </>
  );
});

/** Reads the profile again when the host asks for it. Returns whether that is under way. */
function useProfileRefresh() {
  const { loadMainData } = useAppContext();
  const [isRefreshing, setIsRefreshing] = useState(false);
  useIntegrationEvent(refresh, () => {
    // Set before the request starts, so that no save slips in between; finally clears it after a
    // failure too, or saving would stay off.
    setIsRefreshing(true);
    // The REST client has told people of the failure.
    loadMainData(true)
      .catch(() => {})
      .finally(() => setIsRefreshing(false));
  });
  return isRefreshing;
}

const Form = styled.form({ minHeight: '100%', background: '#fff', fontSize: '1rem' });

const Content = styled.div({ display: 'flex', flexDirection: 'column', gap: 12, padding: 16 });
