/*
 * Draws a full-size screen that explains the need for the location and offers two ways on. Neither
 * button changes anything here: each only dispatches an integration event, one for the system
 * settings and one for going back.
 */
import styled from '@emotion/styled';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useTexts } from '../../../i18n/useTexts';
import { LocationDotIcon } from '../../../ui/icons/LocationDotIcon';
import { withThemeOverrides } from '../../../ui/theme/ThemeOverrideProvider';
import { ActionButton } from '../parts/ActionButton';

const { goBack, goToSystemSettings } = INTEGRATION_EVENTS.commonAccessRequest;

/**
 * Explains why the time clock needs to know where the device is, to somebody who has refused that. The host also passes
 * a destination, but there is no other access to explain.
 */
export const MobileWidgetCommonAccessRequest = withThemeOverrides(LocationAccessScreen, { fullSize: true });

/**
 * Has to stay a function declaration: the exported constant above uses it while the module still
 * loads, which works because declarations are hoisted. Page and Explanation can be constants
 * below, as they are read only on rendering.
 */
function LocationAccessScreen() {
  const { t } = useTexts('commonAccessRequest');
  return (
    <Page>
      <Explanation>
        <LocationDotIcon size={72} />
        <h1>{t('locations.title')}</h1>
        <p>{t('locations.description')}</p>
      </Explanation>
      <ActionButton onClick={() => dispatchIntegrationEvent(goToSystemSettings)}>
        {t('locations.button-label-open-settings')}
      </ActionButton>
      <ActionButton variant="text" color="info" onClick={() => dispatchIntegrationEvent(goBack)}>
        {t('locations.button-label-not-now')}
      </ActionButton>
    </Page>
  );
}

/**
 * The safe area is added to the padding, so an inset of 34px leaves 50px below the last button.
 */
const Page = styled.main({
  display: 'flex',
  flexDirection: 'column',
  gap: 8,
  minHeight: '100%',
  padding: '24px 16px calc(16px + env(safe-area-inset-bottom))',
});

/**
 * Takes all the height that the buttons leave, which pushes them to the bottom edge.
 */
const Explanation = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  flexDirection: 'column',
  flex: 1,
  textAlign: 'center',
  '& h1': { margin: '24px 0 8px', color: theme.colors.darkTitle, fontSize: '1.5rem', fontWeight: 500 },
  '& p': { maxWidth: '32em', margin: 0, fontSize: '1.15rem', lineHeight: 1.5 },
}));
