/*
 * Renders the small print beside the agree button, a translated sentence with a line break and a
 * privacy policy link in it. In the console the browser follows that link itself; elsewhere the
 * click becomes an integration event.
 */
import styled from '@emotion/styled';
import type { MouseEvent } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIsConsole } from '../../../core/session/AppContext';
import { Trans } from '../../../i18n/Trans';
import { useTexts } from '../../../i18n/useTexts';

/** Says what people accept with "Agree", with a link to the privacy policy. */
export function AcceptanceLine() {
  const { t } = useTexts('onboard');
  const isConsole = useIsConsole();
  const openInHost = (event: MouseEvent) => {
    // Without this the browser would also open the href in a new tab, on top of whatever a
    // listener does with the event.
    event.preventDefault();
    dispatchIntegrationEvent(INTEGRATION_EVENTS.login.openPrivacyPolicy);
  };
  const link = (
    <PolicyLink
      key="link"
      href="#/legal/privacy-policy"
      target="_blank"
      rel="noopener"
      onClick={isConsole ? undefined : openInHost}
    />
  );
  return (
    <Line>
      <Trans t={t} i18nKey="by-clicking-agree-i-accept-the-tos" components={[<br key="break" />, link]} />
    </Line>
  );
}

const Line = styled.p(({ theme }) => ({
  margin: 0,
  color: theme.colors.title,
  fontSize: '0.75rem',
  lineHeight: 1.4,
  textAlign: 'center',
}));

const PolicyLink = styled.a(({ theme }) => ({ color: theme.colors.primary }));
