/*
 * Shows the chosen host page in an iframe, next to a panel that changes its options, calls its
 * functions and lists its events or its store. `useOpenPage` supplies the address and the frame,
 * and the option fields hand their changes back to its `open`. Direct calls take another way,
 * through `call` into the window of the frame. The event log stays mounted behind the store view,
 * because unmounting it would lose its entries.
 */
import { useRef } from 'react';
import { CallList } from './CallList';
import { ClockInDrawer } from './ClockInDrawer';
import { ConditionSwitches } from './ConditionSwitches';
import { EventLog } from './EventLog';
import { parseCall } from './hostCalls';
import { OptionFields } from './OptionFields';
import { StoreView } from './StoreView';
import { useOpenPage } from './useOpenPage';

/** Plays the native app: shows a host page in a phone, and everything that the two tell each other. */
export function DevelopmentHost() {
  const { frame, firstUrl, address, page, panel, open, showPanel, setConditions, followFrame } =
    useOpenPage();
  const isStoreShown = panel === 'store';
  const controls = useRef<HTMLDetailsElement>(null);

  const call = (text: string, callPage?: string) => {
    // On a phone, the controls would push the page out of sight.
    if (controls.current && innerWidth <= 800) controls.current.open = false;
    // A call with a page of its own goes to `open` as text, unparsed; the others run in the page
    // that the frame shows now.
    if (callPage) return open({ page: callPage, call: text });
    const { name, args } = parseCall(text);
    const globals = frame.current?.contentWindow as unknown as Record<string, (...args: unknown[]) => void>;
    // `parseCall` has already thrown on an unknown name. The `?.` covers a known function that the
    // open page hasn't defined: nothing happens then.
    return globals[name]?.(...args);
  };

  return (
    <main>
      <div className="phone">
        <iframe ref={frame} src={firstUrl} title="The open page" onLoad={followFrame} />
        <ClockInDrawer address={address} onClose={() => call('mobileClockInStatusReload()')} />
      </div>
      <details ref={controls} className="panel" open={innerWidth > 800}>
        <summary aria-label="Controls">☰</summary>
        <section>
          <nav>
            <h2>{page}.html</h2>
            <button type="button" aria-pressed={!isStoreShown} onClick={() => showPanel('')}>
              Events
            </button>
            <button type="button" aria-pressed={isStoreShown} onClick={() => showPanel('store')}>
              Store
            </button>
          </nav>
          <OptionFields key={address.toString()} address={address} change={open} />
          <ConditionSwitches conditions={address.get('api') ?? ''} change={setConditions} />
          <CallList call={call} />
          <a href="/gallery">Widget gallery</a>
        </section>
        <EventLog hidden={isStoreShown} />
        {isStoreShown && <StoreView />}
      </details>
    </main>
  );
}
