/*
 * Draws the buttons for one device and hands their clicks to useDeviceActions. DeviceButton
 * decides how a button looks while its action runs, by whether the app is on the console.
 */
import styled from '@emotion/styled';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { Button } from '../../../ui/buttons/Button';
import { ClassicButton } from '../../../ui/buttons/ClassicButton';
import { SizedSpinner } from '../../../ui/feedback/SizedSpinner';
import type { TrustedDevice } from '../api/securityCenterApi';
import { useDeviceActions } from './useDeviceActions';

/** Any device can be removed, but only the one in hand can be signed out here. */
export function DeviceActions({ device }: { device: TrustedDevice }) {
  const { t } = useTexts('securityCenter');
  const actions = useDeviceActions();
  return (
    <Actions>
      <DeviceButton
        label={t('remove')}
        isBusy={actions.isRemovingTrustedDevice}
        onClick={() => actions.removeTrustedDevice(device)}
      />
      {device.isCurrentLoggedInDevice && (
        <DeviceButton
          label={t('logout')}
          isBusy={actions.isLoggingOutFromDevice}
          onClick={() => actions.logoutFromDevice(device)}
        />
      )}
    </Actions>
  );
}

/**
 * The label and the click handler go on to the button as they are; isBusy is kept back and turned
 * into a look.
 */
interface DeviceButtonProps {
  label: string;
  isBusy: boolean;
  onClick: () => void;
}

/**
 * A busy button can't be pressed twice: on the phone it stays in place but disabled, on the
 * console a spinner takes its place.
 */
function DeviceButton({ isBusy, ...button }: DeviceButtonProps) {
  if (!useIsConsole()) return <ClassicButton {...button} disabled={isBusy} />;
  return isBusy ? <SizedSpinner size="small" /> : <Button {...button} actionLink />;
}

/**
 * The gap alone sets the distance, so the margin between neighbouring buttons is put back to zero.
 */
const Actions = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: theme.isConsole ? 'column' : 'row',
  flexWrap: 'wrap',
  alignItems: theme.isConsole ? 'end' : undefined,
  gap: 10,
  '& button + button': { marginInlineStart: 0 },
}));
