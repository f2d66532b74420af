import styled from '@emotion/styled';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useNavigate } from 'react-router';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useTexts } from '../../../i18n/useTexts';
import { CloseButton } from '../../../ui/buttons/CloseButton';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { Loader } from '../../../ui/feedback/Loader';
import { LoginRoutes } from '../context/LoginRoutes';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { useCurrentEnterpriseEmployment } from '../onboarding/useCurrentEnterpriseEmployment';
import payPicture from '../pictures/pay.svg';
import { useTellHost } from '../session/useTellHost';
import { usePartnerPage } from './usePartnerPage';

/** The instant-pay partner finishes the enrolment on a page of its own, inside this one. */
export function PartnerPage() {
  const { t } = useTexts('onboard');
  const { html, isLoading, hasFailed, reload } = usePartnerPage();
  const isOnboarding = useCurrentEnterpriseEmployment()?.isQellOnboardingEnabled;
  const navigate = useNavigate();
  const tellHost = useTellHost();
  const frame = useRef<HTMLIFrameElement>(null);
  usePageTitle('');

  function close() {
    if (isOnboarding) tellHost(INTEGRATION_EVENTS.login.unmount, undefined);
    else navigate(LoginRoutes.FeatureEnablement, { replace: true });
  }
  const closeWhenDone = useEffectEvent(({ data, source }: MessageEvent) => {
    if (data?.action === 'unmount' && isInside(source, frame.current?.contentWindow)) close();
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => closeWhenDone(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  return (
    <AuthPageLayout asideType="information-rereruzida" asidePicture={payPicture}>
      <Content>
        {isLoading && <Loader blocking={false} />}
        {hasFailed && (
          <ErrorView message={t('account-creation.something-went-wrong')} reload={reload} height="100%" />
        )}
        {/* A sandbox would keep the partner from signing the worker in. The page comes from our own server. */}
        {html && !hasFailed && <Frame ref={frame} title="Wagestream" srcDoc={html} />}
        <CornerButton onClick={close} />
      </Content>
    </AuthPageLayout>
  );
}

/** Whether a message comes from the partner's frame, or from inside it. Any other page can send the same words. */
function isInside(source: MessageEventSource | null, frame?: Window | null) {
  let sender = source as Window | null | undefined;
  while (sender && sender !== frame && sender.parent !== sender) sender = sender.parent;
  return Boolean(frame) && sender === frame;
}

const Content = styled.div({
  display: 'flex',
  flex: 1,
  flexDirection: 'column',
  justifyContent: 'center',
  position: 'relative',
});

const Frame = styled.iframe({ flex: 1, width: '100%', border: 0 });

/** Dark on white shows on every page that the partner may draw. */
const CornerButton = styled(CloseButton)(({ theme }) => ({
  position: 'absolute',
  insetBlockStart: 8,
  insetInlineEnd: 8,
  borderRadius: '50%',
  background: 'rgba(255, 255, 255, 0.9)',
  color: theme.colors.title,
}));
