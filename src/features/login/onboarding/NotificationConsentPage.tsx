/*
 * Lets the worker set which notifications to get, then allow, decline or skip them. The rows are
 * loaded by one hook and read from shared state by another, and each switch saves its change at
 * once. The buttons only drive `useConsentStep`. The console works with the e-mail fields of a
 * row, a phone with the push fields. Whether `showSuccess` is given also decides who answers Back.
 */
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useCurrentProfile, useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { closeTopLayer } from '../../../ui/dialogs/closeTopLayer';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { AuthText } from '../../person/shared/AuthText';
import {
  useNotificationRows,
  useSaveNotificationSubscription,
} from '../../person/shared/notifications/useNotificationSubscriptions';
import {
  useNotificationsCenterState,
  useSyncNotificationsEnabled,
} from '../../person/shared/notifications/useNotificationsCenter';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { BottomBar } from '../layout/BottomBar';
import { NotNowLink } from '../layout/NotNowLink';
import { PageProgress } from '../layout/PageProgress';
import { NotificationJobTypeList } from './NotificationJobTypeList';
import { BellIcon } from './onboardingIcons';
import { useConsentStep } from './useConsentStep';

interface NotificationConsentPageProps {
  /** The phone lets notifications through. */
  notificationsEnabled?: boolean;
  /** Ends the onboarding on the console. Given where this page is a step of the sign-in app, which answers Back itself. */
  showSuccess?: () => void;
}

/** A new worker chooses what to be told about, and says whether at all. */
export function NotificationConsentPage(props: NotificationConsentPageProps) {
  // The check stands in a component of its own so that the hooks of `ConsentStep` first run when
  // there is a profile. Hooks cannot be skipped by a condition inside one component.
  return useCurrentProfile() ? <ConsentStep {...props} /> : null;
}

function ConsentStep({ notificationsEnabled, showSuccess }: NotificationConsentPageProps) {
  const { t } = useTexts(['onboard', 'global']);
  const isConsole = useIsConsole();
  const { isLoading, hasFailed, reload } = useNotificationRows(true);
  const { tableData } = useNotificationsCenterState();
  const save = useSaveNotificationSubscription();
  const step = useConsentStep(showSuccess ?? ignore);
  useSyncNotificationsEnabled({ notificationsEnabled });
  // The hook has to run on each render, so the condition picks the handler instead. As a step of
  // the sign-in app this page does nothing on Back.
  useIntegrationEvent(INTEGRATION_EVENTS.global.back, showSuccess ? ignore : leaveForApp);
  // This return must stay below the hooks. Above them, their number would change once loading
  // ends.
  if (isLoading) return <PageProgress />;

  // The `Enabled` fields decide whether a row is listed at all, while the `Subscribed` fields hold
  // the state of its switch.
  const rows = tableData.filter((row) => (isConsole ? row.isEmailEnabled : row.isPushEnabled));
  // Used as a computed key when saving. Switching a row off on a phone saves a copy with
  // `isPushNotificationSubscribed: false` and leaves its e-mail choice as it was.
  const channel = isConsole ? 'isEmailSubscribed' : 'isPushNotificationSubscribed';
  // A failed load without rows counts as empty too. The error then stands in place of the heading,
  // and the single button still lets the worker go on through `step.skip`.
  const isEmpty = !rows.length;
  return (
    <AuthPageLayout>
      <AuthPageContent isCentred={isEmpty} style={{ width: 440, maxWidth: '100%' }}>
        <BellIcon size={60} color="#4f5dba" />
        {hasFailed ? (
          <ErrorView height="auto" reload={reload} />
        ) : (
          <AuthText as="h1" style={{ maxWidth: 'calc(100% - 32px)' }}>
            <Heading isEmpty={isEmpty} />
          </AuthText>
        )}
        <NotificationJobTypeList
          rows={rows}
          onSwitchChange={(row, isOn) => save({ ...row, [channel]: isOn })}
        />
        <BottomBar>
          {isEmpty ? (
            <ClassicBigButton purple loading={step.isBusy} onClick={step.skip}>
              {t('global:continue')}
            </ClassicBigButton>
          ) : (
            <>
              <ClassicBigButton purple loading={step.isBusy} onClick={step.allow}>
                {t('notifications.allow-notifications')}
              </ClassicBigButton>
              <NotNowLink disabled={step.isBusy} onClick={step.decline}>
                {t('notifications.may-be-later')}
              </NotNowLink>
            </>
          )}
        </BottomBar>
      </AuthPageContent>
    </AuthPageLayout>
  );
}

function Heading({ isEmpty }: { isEmpty: boolean }) {
  const { t } = useTexts(['onboard', 'global']);
  const isConsole = useIsConsole();
  if (!isEmpty) {
    const pushType = isConsole ? t('global:email') : '';
    // On a phone `pushType` is empty, so a text shaped like "a -b" becomes "a b". "a () b" keeps
    // two spaces, which the browser shows as one. Only the first match is replaced.
    const heading = t('notifications.turn-on-push-notifications-for', { pushType });
    // Where the word is missing, so must be the hyphen or the brackets that some languages put around it.
    return pushType ? heading : heading.replace(/\s(-|\(\))/, ' ');
  }
  if (!isConsole) return t('notifications.no-preferences-message');
  return (
    <>
      {t('notifications.no-preferences-message-console')}
      <br />
      {t('notifications.no-preferences-message-console-sub')}
    </>
  );
}

/**
 * Defined once outside the components, so the hooks that take it get the same function on each
 * render.
 */
const ignore = () => {};

/**
 * Back first goes to the topmost open layer. Only when `closeTopLayer` reports that it closed none
 * is the app told to take the page away.
 */
function leaveForApp() {
  if (!closeTopLayer()) {
    dispatchIntegrationEvent(INTEGRATION_EVENTS.notificationsCenter.unmount, undefined);
  }
}
