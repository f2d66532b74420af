/*
 * Shows the fields for a new password inside a live form, and the icons of the account pages.
 */
import { FormProvider, useForm } from 'react-hook-form';
import { AuthForm } from '../../../src/features/login/layout/AuthForm';
import { NewPasswordFields } from '../../../src/features/person/shared/newPassword/NewPasswordFields';
import {
  EmailIcon,
  LockIcon,
  ShieldCheckIcon,
  SuccessCheckIcon,
} from '../../../src/features/person/shared/pageIcons';
import { Row } from './Row';

export const exhibits = {
  NewPasswordFields: () => {
    // The first field starts filled and the second empty, so the two differ from the outset.
    // `onChange` mode validates again at each edit.
    const form = useForm({
      mode: 'onChange',
      defaultValues: { newPassword: 'croissant', repeatNewPassword: '' },
    });
    return (
      <FormProvider {...form}>
        <AuthForm style={{ maxWidth: 280 }}>
          <NewPasswordFields />
        </AuthForm>
      </FormProvider>
    );
  },
  pageIcons: () => (
    <Row>
      <ShieldCheckIcon />
      <EmailIcon />
      <SuccessCheckIcon />
      <LockIcon />
    </Row>
  ),
};
