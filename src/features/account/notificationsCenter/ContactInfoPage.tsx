/*
 * Fills the phone's screen with the explanation for one contact and a button below it. The contact
 * arrives in the route's state, and the page is left either through the host's back button or by
 * ending the notifications centre.
 */
import styled from '@emotion/styled';
import { useNavigate } from 'react-router';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { useNotificationsCenterUnmount } from '../../person/shared/notifications/useNotificationsCenter';
import { profileBackground } from '../../person/shared/profileBackground';
import { ContactInfoExplainer } from './ContactInfoExplainer';
import type { ContactItem } from './useContactItems';

/** Explains on a phone what to do about an address or a number. "Continue" has the app open the profile. */
export function ContactInfoPage() {
  const { t } = useTexts('global');
  // The state may lack a type, which is why the button falls back to null below.
  const item = useRouteState<ContactItem>();
  const unmount = useNotificationsCenterUnmount();
  const navigate = useNavigate();
  // The host's back button takes one step back in the router's history.
  useIntegrationEvent(INTEGRATION_EVENTS.global.back, () => navigate(-1));
  return (
    <Page>
      <ContactInfoExplainer {...item} />
      <ClassicBigButton purple onClick={() => unmount(item.type ?? null)}>
        {t('continue')}
      </ClassicBigButton>
    </Page>
  );
}

/**
 * Emotion writes both heights in this order, so a browser that doesn't know `dvh` keeps `100vh`.
 */
const Page = styled.div({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 32,
  minHeight: ['100vh', '100dvh'],
  padding: '100px 24px 32px',
  background: profileBackground,
});
