/*
 * Takes server answers through `groupSwitches` and then `switchLookup`, to check which entry
 * decides when several share a name.
 */
import { expect, test } from 'vitest';
import { groupSwitches } from './loadSwitches';
import type { SwitchEntry } from './switchRecords';
import { switchLookup } from './useSwitches';

const toggle = { name: 'KillCopilot', enabled: true };
const business: SwitchEntry = { name: 'KillCopilot', resource: 'Business', enabled: false };
const here: SwitchEntry = { name: 'KillCopilot', resource: 'Location', value: 'l1', enabled: true };

test.each([
  { case: 'a toggle counts before the business', toggles: [toggle], switches: [business], isOn: true },
  { case: 'the business counts before the location behind it', switches: [business, here], isOn: false },
  { case: 'the current location counts', switches: [here, business], isOn: true },
  { case: 'another location is passed over', switches: [here, business], locationId: 'l2', isOn: false },
  { case: 'a broken answer keeps what it can', toggles: null, switches: [null, here], isOn: true },
  { case: 'no location, no location entry', switches: [here], locationId: undefined, isOn: undefined },
])('$case', ({ toggles, switches, isOn, ...row }) => {
  // Asks whether the row has the key, not whether it has a value: with `??` the last row would
  // fall back to l1 and find the entry.
  const locationId = 'locationId' in row ? row.locationId : 'l1';
  const entry = switchLookup(
    groupSwitches({ toggles, switches: switches as SwitchEntry[] }),
    'KillCopilot',
    locationId,
  );
  // Undefined means that no entry counts, which is not the same as an entry that is off. With l2,
  // `here` is passed over and `business` gives false.
  expect(entry?.enabled).toBe(isOn);
});
