import { useId } from 'react';
import type { Employment } from '../../../core/session/sessionRecords';
import { useTexts } from '../../../i18n/useTexts';
import { EnterpriseLogoBox } from '../../person/shared/EnterpriseLogoBox';
import { EmploymentDialogBody, EmploymentDialogName, EmploymentHint } from './employmentDialog';
import { WorkProfilesModal } from './WorkProfilesModal';

interface SwitchingDialogProps {
  employment: Employment;
  /** Only for the way to an employer's own sign-in page, where people may change their mind. */
  onClose?: () => void;
}

/** Says to which employer the app is switching, until it is there. */
export function SwitchingDialog({ employment: { enterprise }, onClose }: SwitchingDialogProps) {
  const { t } = useTexts('onboard');
  const id = useId();
  return (
    <WorkProfilesModal width={300} titleId={id} onClose={onClose}>
      <EmploymentDialogBody style={{ paddingBlockStart: onClose && 48 }}>
        <EmploymentHint>{t('switching-to-employment')}</EmploymentHint>
        <EnterpriseLogoBox logoUrl={enterprise?.logoUrl} />
        <EmploymentDialogName id={id}>{enterprise?.displayName}</EmploymentDialogName>
      </EmploymentDialogBody>
    </WorkProfilesModal>
  );
}
