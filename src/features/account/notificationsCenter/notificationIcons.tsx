/*
 * Small icons with fixed sizes and colors for the contact settings.
 */
import { CheckMarkIcon } from '../../../ui/icons/CheckMarkIcon';
import { Icon } from '../../../ui/icons/Icon';

export const EnvelopeIcon = () => (
  <Icon size={18} color="#637381">
    <path d="M3 5.500h18v13H3ZM3.500 6.500l8.500 6.500 8.500-6.500" />
  </Icon>
);

/**
 * The first part of the path is the rounded case, the second a short line near its lower edge.
 */
export const PhoneIcon = () => (
  <Icon size={18} color="#637381">
    <path d="M8 2.500h8a1.500 1.500 0 0 1 1.500 1.500v16a1.500 1.500 0 0 1-1.500 1.500H8A1.500 1.500 0 0 1 6.500 20V4A1.500 1.500 0 0 1 8 2.500ZM11 18.500h2" />
  </Icon>
);

/**
 * Reuses the shared check mark with a heavier stroke, at the same size as the unverified icon.
 */
export const CheckStrokeIcon = () => <CheckMarkIcon size={16} color="#2c7a1e" strokeWidth={3} />;

/** An exclamation mark in a circle. */
export const UnverifiedIcon = () => (
  <Icon size={16} color="#b45309">
    <circle cx={12} cy={12} r={9.5} />
    <path d="M12 7v6M12 16.500v.01" />
  </Icon>
);
