import styled from '@emotion/styled';
import { useController } from 'react-hook-form';
import { useTexts } from '../../../i18n/useTexts';
import { AvatarInput } from './AvatarInput';
import type { ProfileFields } from './profileFields';

interface ProfilePicturesProps {
  onFileLoading: (isLoading: boolean) => void;
}

/** The two pictures of the profile: one for friends, one for work. */
export function ProfilePictures(props: ProfilePicturesProps) {
  const { t } = useTexts('profile');
  const own = useController<ProfileFields, 'pictureUrl'>({ name: 'pictureUrl' });
  const business = useController<ProfileFields, 'businessPictureUrl'>({ name: 'businessPictureUrl' });
  return (
    <Row>
      <AvatarInput
        isEditMode
        label={t('profileManagement.primary')}
        src={own.field.value}
        onChange={own.field.onChange}
        {...props}
      />
      <AvatarInput
        isEditMode
        label={t('profileManagement.business')}
        src={business.field.value}
        onChange={business.field.onChange}
        {...props}
      />
    </Row>
  );
}

const Row = styled.div(({ theme }) => ({
  display: 'flex',
  justifyContent: 'space-evenly',
  padding: '20px 16px 12px',
  background: theme.colors.consoleGray,
}));
