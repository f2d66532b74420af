import { lazy, useState } from 'react';
import { INTEGRATION_EVENTS } from '../../src/core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../src/core/bridge/useIntegrationEvent';
import { useTavrinProfile } from '../../src/core/session/AppContext';
import { loginScreens } from '../../src/features/login/screens';
import { Button } from '../../src/ui/buttons/Button';
import { closeTopLayer } from '../../src/ui/dialogs/closeTopLayer';

const ConnectPage = lazy(async () => ({ default: await loginScreens.RereruzIdaConnectPage() }));

/** Shows the question for instant pay as a part of another screen, which hears of the answer. */
export function PaydayScreen() {
  const { emailVerificationStatus } = useTavrinProfile();
  const [answer, setAnswer] = useState('');
  const decline = () => setAnswer('Not now');
  useIntegrationEvent(INTEGRATION_EVENTS.global.back, () => closeTopLayer() || decline());
  return (
    <main style={{ maxWidth: 480, margin: '16px auto', border: '1px solid #dfe3e8', borderRadius: 12 }}>
      <h1 style={{ margin: 16, fontSize: 18 }}>Your payday</h1>
      {answer ? (
        <p style={{ margin: 16 }}>
          {answer} <Button label="Ask again" onClick={() => setAnswer('')} />
        </p>
      ) : (
        <ConnectPage
          // The question begins anew when the worker has another e-mail address, and again when that is confirmed.
          key={emailVerificationStatus}
          workerEngagementInfo={{ emailVerificationStatus: emailVerificationStatus ?? undefined }}
          next={() => setAnswer('Agreed')}
          cancel={decline}
        />
      )}
    </main>
  );
}
