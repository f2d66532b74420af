/*
 * Asks an employer for access, either with an employee id or by an emailed link, and tells the
 * parent through onAsked once the request has arrived. Both ways run through the function ask,
 * which handles progress, errors and a lost answer. The parent then replaces this form with the
 * waiting page.
 */
import { useRef, useState } from 'react';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { isRefusal } from '../../../core/rest/createApiClient';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { AuthTextField } from '../../../ui/forms/AuthTextField';
import { exactInput } from '../../../ui/forms/exactInput';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { requestEmployerAccess, requestEmployerAccessByEmail } from '../../person/api/engagementCalls';
import { AuthLinkText } from '../../person/shared/AuthLinkText';
import { AuthText } from '../../person/shared/AuthText';
import type { EnterpriseProfile } from '../api/enterpriseCalls';
import { describeFailure } from '../context/describeFailure';
import { AuthForm } from '../layout/AuthForm';
import { FormMessage } from '../layout/FormMessage';
import { EmployerRow } from './EmployerRow';

/** The key of what people read, by the `errorString` of a refused request. */
const employerAccessErrorKey: Record<string, string> = {
  InvalidUser: 'onboard:did-not-find-a-match-based-on-your-profiles-data',
  InvalidEmployeeId: 'onboard:did-not-find-a-match-based-on-your-profiles-data',
  ENGAGEMENTEXISTS: 'onboard:active-engagement-already-present',
};

interface EmployeeIdFormProps {
  employer: EnterpriseProfile;
  /** The employer has got the request. */
  onAsked: () => void;
}

/** The employer knows the person by their employee id or, without one at hand, by the address of the profile. */
export function EmployeeIdForm({ employer, onAsked }: EmployeeIdFormProps) {
  const { t } = useTexts('onboard');
  const { quietApi } = useAppContext();
  const { register, handleSubmit, formState } = useUnmountAwareForm({ defaultValues: { employeeId: '' } });
  const [isBusy, setIsBusy] = useState(false);
  const [message, setMessage] = useState('');
  // Becomes true once a request has failed without a refusal, so that nobody knows whether it
  // arrived. It is a ref because nothing drawn depends on it, and it has to last from one attempt
  // to the next.
  const isUnsettled = useRef(false);
  usePageTitle(t('add-employment'));

  // Takes a request that is already under way. After a success isBusy stays true, which keeps both
  // ways of asking closed until the parent has swapped the form.
  async function ask(request: Promise<unknown>) {
    setIsBusy(true);
    setMessage('');
    try {
      await request;
      onAsked();
    } catch (error) {
      // A lost connection brings no errorString. The empty default then finds no entry in the
      // table, and the standard text is used.
      const { errorString = '' } = error as Partial<ApiErrorBody>;
      // The answer to the first request got lost, but the request has arrived.
      if (errorString === 'ENGAGEMENTEXISTS' && isUnsettled.current) return onAsked();
      // Once set, this stays set: after a lost answer and then a refusal for a wrong id, a later
      // ENGAGEMENTEXISTS still counts as success.
      isUnsettled.current ||= !isRefusal(error);
      const standardKey = 'onboard:account-creation.something-went-wrong';
      setMessage(describeFailure(error, employerAccessErrorKey[errorString] ?? standardKey));
      setIsBusy(false);
    }
  }

  // Goes through handleSubmit, so an empty field stops it before any request is made.
  const askById = handleSubmit(({ employeeId }) =>
    ask(requestEmployerAccess(quietApi, employer.enterpriseId, employeeId.trim())),
  );
  // Skips the validation of the form on purpose, since this way is for people without an id and
  // the field may be empty.
  const askByEmail = () => ask(requestEmployerAccessByEmail(quietApi, employer.enterpriseId));

  return (
    <>
      <AuthText as="h1">{t('add-employment')}</AuthText>
      <EmployerRow employer={employer} />
      <AuthForm noValidate onSubmit={askById}>
        <AuthTextField
          {...register('employeeId', { required: t('account-creation.field-required') })}
          placeholder={t('account-creation.employee-id')}
          errorText={formState.errors.employeeId?.message}
          autoComplete="off"
          attributes={exactInput}
        />
        <FormMessage role="alert" lines={3}>
          {message}
        </FormMessage>
        <ClassicBigButton type="submit" purple loading={isBusy} data-testid="continue">
          {t('global:continue')}
        </ClassicBigButton>
      </AuthForm>
      <AuthText as="p" medium>
        <AuthLinkText disabled={isBusy} onClick={askByEmail}>
          {t('email-me-a-link-instead')}
        </AuthLinkText>
      </AuthText>
    </>
  );
}
