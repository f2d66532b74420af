/*
 * Draws a simplified QR code: three square corners and some loose strokes.
 */
import { Icon, type IconProps } from '../../../ui/icons/Icon';

export const QrCodeIcon = (props: IconProps) => (
  <Icon {...props}>
    <path d="M4 4h6v6H4ZM14 4h6v6h-6ZM4 14h6v6H4ZM14 14h2v2M20 14v2M14 20h2M18 18h2v2" />
  </Icon>
);
