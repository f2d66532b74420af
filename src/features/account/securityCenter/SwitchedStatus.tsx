import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { CheckCircleIcon } from '../../../ui/icons/CheckCircleIcon';

/** Whether a protection is on: a green check, or a grey one. */
export function SwitchedStatus({ isOn }: { isOn: boolean }) {
  const { t } = useTexts('securityCenter');
  return (
    <Status isOn={isOn}>
      <CheckCircleIcon size={16} />
      {isOn ? t('enabled') : t('disabled')}
    </Status>
  );
}

const Status = styled.span<{ isOn: boolean }>(({ isOn }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 6,
  '& svg': { filter: isOn ? undefined : 'grayscale(1)' },
}));
