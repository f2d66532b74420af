export type SwitchResource = 'Business' | 'Location' | 'System';

export interface SwitchEntry {
  name: string;
  resource: SwitchResource;
  /** At the level Location: the id of the location that the entry is for. */
  value?: string;
  enabled: boolean;
  controlValue?: unknown;
}

/** Every switch name with its entries, in the order in which they count. */
export type SwitchEntities = Record<string, SwitchEntry[]>;
