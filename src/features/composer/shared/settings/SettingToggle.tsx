import type { ReactNode } from 'react';
import { useController } from 'react-hook-form';
import { SettingButton } from './SettingButton';

export interface SettingToggleProps {
  /** The form field. While it has no value, it counts as off. */
  name: string;
  id: string;
  labels: { on: string; off: string };
  icon: ReactNode;
  color?: string;
  isLast?: boolean;
}

/** Turns a field of the composer's form on and off. */
export function SettingToggle({ name, labels, ...look }: SettingToggleProps) {
  const { field } = useController({ name });
  const isOn = Boolean(field.value);
  return (
    <SettingButton
      {...look}
      isOn={isOn}
      label={isOn ? labels.on : labels.off}
      onClick={() => field.onChange(!isOn)}
    />
  );
}
