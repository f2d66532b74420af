/*
 * Shows two picture inputs side by side, each bound to its own field of the form around them. A
 * new picture goes into the form's value through `onChange`, so it counts as a change like any
 * typed text and is saved with the rest.
 */
import styled from '@emotion/styled';
import { memo } from 'react';
import { useController } from 'react-hook-form';
import { useTexts } from '../../../i18n/useTexts';
import { AvatarInput } from './AvatarInput';
import type { ProfileFields } from './profileFields';

interface ProfilePicturesProps {
  /**
   * Carries only the flag, not which picture it is about. Pass the same function on each draw, or
   * `memo` has no effect.
   */
  onFileLoading: (isLoading: boolean) => void;
}

/** The two pictures of the profile: the person's own, and one for work. */
export const ProfilePictures = memo(function ProfilePictures({ onFileLoading }: ProfilePicturesProps) {
  const { t } = useTexts('profile');
  return (
    <Row>
      <PictureField name="pictureUrl" label={t('profileManagement.primary')} onFileLoading={onFileLoading} />
      <PictureField
        name="businessPictureUrl"
        label={t('profileManagement.business')}
        onFileLoading={onFileLoading}
      />
    </Row>
  );
});

interface PictureFieldProps extends ProfilePicturesProps {
  name: 'pictureUrl' | 'businessPictureUrl';
  label: string;
}

function PictureField({ name, ...picture }: PictureFieldProps) {
  // Gets no `control`, so it takes the form from the context and fails without a provider.
  const { field } = useController<ProfileFields, PictureFieldProps['name']>({ name });
  return <AvatarInput {...picture} src={field.value} onChange={field.onChange} />;
}

const Row = styled.div(({ theme }) => ({
  display: 'flex',
  justifyContent: 'space-evenly',
  padding: '20px 16px 12px',
  background: theme.colors.consoleGray,
}));
