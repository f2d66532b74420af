/*
 * Shows the enterprise's logo as a button that tells the host about a click, provided the branding
 * hook allows it.
 */
import styled from '@emotion/styled';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useAppState } from '../../../../core/session/AppContext';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { useFeedbackFormBranding } from './useFeedbackFormBranding';

/** The logo of the enterprise. Draws nothing for one without a logo. */
export function EnterpriseLogoHeader() {
  // The empty object keeps the destructuring from throwing while there is no enterprise data; both
  // values are then undefined.
  const { logoUrl, displayName } = useAppState().enterpriseData ?? {};
  if (!useFeedbackFormBranding()) return null;
  return (
    <LogoButton onClick={() => dispatchIntegrationEvent(INTEGRATION_EVENTS.feedbackForm.logoClick)}>
      <img src={logoUrl} alt={displayName} />
    </LogoButton>
  );
}

const LogoButton = styled(PlainButton)({
  display: 'block',
  minHeight: 44,
  margin: '0 auto 16px',
  img: { display: 'block', maxWidth: 120, maxHeight: 67 },
});
