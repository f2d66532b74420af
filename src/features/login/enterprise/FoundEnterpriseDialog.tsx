/*
 * Shows a found company with its logo and name, and lets the person confirm it or step back. The
 * answer travels through close to the code that opened the dialog: true for a yes, nothing for a
 * no. The explanation under the name depends on two flags, and the one for the company's own
 * sign-in wins.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import type { DialogProps } from '../../../ui/dialogs/useOpenDialog';
import { DefaultEnterpriseLogo } from '../../person/shared/EnterpriseLogoBox';
import type { EnterpriseMetaData } from '../api/enterpriseCalls';

interface FoundEnterpriseDialogProps extends DialogProps<true> {
  enterprise: EnterpriseMetaData;
  hasSso: boolean;
  isAccountCreation: boolean;
}

/** Asks whether the enterprise that a name or a code has led to is the right one, before anything goes to its server. */
export function FoundEnterpriseDialog(props: FoundEnterpriseDialogProps) {
  const { enterprise, hasSso, isAccountCreation, isOpen, close } = props;
  const { enterpriseDisplayName, enterpriseName, logoUrl } = enterprise;
  const { t } = useTexts(['onboard', 'global']);
  // Uses || so that an empty display name also gives way to the plain name: "" and "harborlane"
  // show harborlane.
  const name = enterpriseDisplayName || enterpriseName;
  const description = (
    <Description>
      {logoUrl ? <img src={logoUrl} alt="" /> : <DefaultEnterpriseLogo size={72} />}
      <b>{name}</b>
      {hasSso && (
        <>
          <span>
            {t('x-requires-additional-login-using-corporate-credentials', { enterpriseName: name })}
          </span>
          <span>{t('find-enterprise.after-successful-login-you-will-be-returned')}</span>
        </>
      )}
      {!hasSso && isAccountCreation && (
        <span>{t('find-enterprise.continue-to-create-your-tavrin-profile')}</span>
      )}
    </Description>
  );
  // Calling close without a value gives the waiting search no yes, so backing out ends it before
  // the company is applied.
  return (
    <ConfirmDialog
      isOpen={isOpen}
      title={`${t('find-enterprise.great')} ${t('find-enterprise.we-have-found-your-company')}`}
      description={description}
      approveText={t('global:continue')}
      cancelText={t('global:back')}
      onApprove={() => close(true)}
      onCancel={() => close()}
    />
  );
}

const Description = styled.div({
  display: 'grid',
  justifyItems: 'center',
  gap: 8,
  textAlign: 'center',
  b: { fontWeight: 600 },
  img: { maxWidth: 100, maxHeight: 100 },
});
