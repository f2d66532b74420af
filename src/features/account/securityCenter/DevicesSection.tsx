/*
 * Lists the devices of the signed-in person and keeps track of which one is open. The rows report
 * a toggle, the section changes the id, and the effect tells the host that the page may have a new
 * height, once on mounting and after each change of the id.
 */
import { useEffect, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useTexts } from '../../../i18n/useTexts';
import { ListItems } from '../../../ui/feedback/ListItems';
import { SecuritySectionCard } from '../layout/SecuritySectionCard';
import { DeviceRow } from './DeviceRow';
import { useTrustedDevices } from './useTrustedDevices';

export function DevicesSection() {
  const { t } = useTexts('securityCenter');
  const { data } = useTrustedDevices();
  // One id for the whole list, so opening a row closes the other. With "a" open, a toggle on "b"
  // stores "b", and a second one stores undefined: none is open.
  const [openDeviceId, setOpenDeviceId] = useState<string>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the details change the height of the page.
  useEffect(() => dispatchIntegrationEvent(INTEGRATION_EVENTS.global.componentUpdated), [openDeviceId]);

  return (
    <SecuritySectionCard
      title={t('your-devices')}
      description={t('these-are-the-devices-that-you-have-used-recently')}
    >
      <ListItems items={data?.devices ?? []} keyOf={({ deviceId }) => deviceId}>
        {(device) => {
          const isOpen = device.deviceId === openDeviceId;
          return (
            <DeviceRow
              device={device}
              isOpen={isOpen}
              toggle={() => setOpenDeviceId(isOpen ? undefined : device.deviceId)}
            />
          );
        }}
      </ListItems>
    </SecuritySectionCard>
  );
}
