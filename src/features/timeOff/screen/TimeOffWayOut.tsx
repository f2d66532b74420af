import styled from '@emotion/styled';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { CloseIcon } from '../../../ui/icons/CloseIcon';

export const closeTimeOff = () => dispatchIntegrationEvent(INTEGRATION_EVENTS.mobileTimeOff.onClose);

/**
 * The cross of the list's header, for while the screen loads and after a crash. Every page has its text, so it waits
 * for nothing.
 */
export function TimeOffWayOut() {
  const { t } = useTexts('global');
  return (
    <Corner aria-label={t('close')} onClick={closeTimeOff}>
      <CloseIcon size={24} color="currentColor" />
    </Corner>
  );
}

/** The place that the cross has in the list's header. */
const Corner = styled(PlainButton)(({ theme }) => ({
  position: 'fixed',
  insetBlockStart: 4,
  insetInlineStart: 8,
  padding: 10,
  color: theme.colors.primary,
}));
