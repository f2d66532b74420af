export interface DevicePosition {
  lat: number;
  lng: number;
  precision: number;
}

declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'clockInConfirmation:setCurrentPosition': DevicePosition;
    'clockInConfirmation:setLocationEnabled': DevicePosition & { isEnabled: boolean };
    'clockInStatus:reload': undefined;
  }
}
