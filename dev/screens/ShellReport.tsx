/*
 * Shows as a list what a screen gets from the app context, the switches, the texts and the theme,
 * together with the latest integration events. Below the list, buttons set off a toast, a refused
 * API call, an app error and a failure while drawing. The events come from a hook that listens for
 * as long as the screen is mounted and keeps the newest names in state, so each event draws the
 * list again.
 */
import { useTheme } from '@emotion/react';
import { useContext, useEffect, useState } from 'react';
import { dispatchIntegrationEvent, type EventHandlers, listenToEvents } from '../../src/core/bridge/bridge';
import { type EventDetails, INTEGRATION_EVENTS } from '../../src/core/bridge/integrationEvents';
import { moment } from '../../src/core/dates/moment';
import { useAppContext } from '../../src/core/session/AppContext';
import { SwitchesContext, switchLookup } from '../../src/core/switches/useSwitches';
import { useTexts } from '../../src/i18n/useTexts';
import { Button } from '../../src/ui/buttons/Button';

/** What the shell gives every screen, and what it does when a screen fails. */
export function ShellReport() {
  const { appState, api, isRTL, isConsole, setAppError } = useAppContext();
  const { t, i18n } = useTexts('global');
  const switches = useContext(SwitchesContext);
  const lastEvents = useLastEvents();
  const { colors, fontFamilies } = useTheme();
  const [isBroken, setIsBroken] = useState(false);
  // Thrown while rendering, because React's error boundaries don't catch what a click handler
  // throws. It stands below the hooks, so they run in the same order on each render.
  if (isBroken) throw new Error('This screen fails on purpose');

  const { profile, business, sessionId, enterpriseId } = appState;
  // The names come from `Object.keys` as plain strings, hence the cast. The location is passed
  // along because a switch may differ from one location to another.
  const isOn = (name: string) => switchLookup(switches, name as never, appState.locationId)?.enabled;
  // A row whose value is undefined or an empty text, such as a list of switches with none on, is
  // shown as "none".
  const rows = {
    Session: sessionId,
    'Signed in': profile && `${profile.firstName} ${profile.lastName}, ${profile.jobTitle}`,
    Permissions: profile?.permissionNames.join(', '),
    Enterprise: `${appState.enterpriseData?.displayName} (${enterpriseId})`,
    Location: `${business?.displayName} (${business?.businessId})`,
    'Time there': moment().format('LLLL Z'),
    'This week': `${moment().startOf('week').format('ll')} – ${moment().endOf('week').format('ll')}`,
    Switches: Object.keys(switches).filter(isOn).join(', '),
    Language: `${i18n.language}: ${t('cancel')}, ${t('ok')}`,
    Direction: isRTL ? 'right to left' : 'left to right',
    Theme: `${appState.themeName ?? 'mobile'}${isConsole ? ', in the console' : ''}`,
    'Last events': lastEvents.join(', '),
  };

  // The empty catch on the refused call keeps its rejection from going unhandled.
  return (
    <div style={{ padding: 16, font: `14px ${fontFamilies.primary}` }}>
      <dl>
        {Object.entries(rows).map(([label, value]) => (
          <div key={label} style={{ marginBottom: 8, overflowWrap: 'anywhere' }}>
            <dt style={{ color: colors.textSecondary }}>{label}</dt>
            <dd style={{ margin: 0 }}>{value || 'none'}</dd>
          </div>
        ))}
      </dl>
      <Button
        label="Toast"
        onClick={() => dispatchIntegrationEvent('global:showToast', { type: 'success' })}
      />
      <Button label="Refused call" onClick={() => api.get('no/such/path').catch(() => {})} />
      <Button label="Cover with an error" onClick={() => setAppError('Something is wrong')} />
      <Button label="Fail" onClick={() => setIsBroken(true)} />
    </div>
  );
}

/**
 * Gives the names of the last five events, newest first. When a sixth arrives, the oldest drops
 * out; an event that comes twice is listed twice.
 */
function useLastEvents() {
  const [names, setNames] = useState<string[]>([]);
  useEffect(() => {
    // Flattens the groups of events into one list of names.
    const all = Object.values(INTEGRATION_EVENTS).flatMap((group) =>
      Object.values(group),
    ) as (keyof EventDetails)[];
    const note = (name: string) => () => setNames((before) => [name, ...before].slice(0, 5));
    // Makes one handler for each name, which notes the name and ignores the details. What
    // `listenToEvents` returns serves as the effect's cleanup.
    return listenToEvents(Object.fromEntries(all.map((name) => [name, note(name)])) as EventHandlers);
  }, []);
  return names;
}
