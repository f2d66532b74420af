/*
 * Collects what a host page passes to `window.receiveEvent` and lists the events whose names pass
 * the search. The page's own script looks the function up on its parent window once, while it
 * loads, and keeps that reference.
 */
import { useEffect, useState } from 'react';
import { describeValue } from './describeValue';
import { LogEntry } from './LogEntry';
import { useSearch } from './useSearch';

interface ReceivedEvent {
  id: number;
  time: string;
  name: string;
  summary: string;
  detail: unknown;
}

declare global {
  interface Window {
    /** A host page calls it for every event that it raises. */
    receiveEvent?: (name: string, detail: unknown) => void;
  }
}

const MOST = 500;
/**
 * It lives outside the component and survives "Clear", so a key of the list never returns for
 * another event.
 */
let lastId = 0;

/** Every event between app and screens, newest first. It goes on listening while it is hidden. */
export function EventLog({ hidden }: { hidden: boolean }) {
  const [events, setEvents] = useState<ReceivedEvent[]>([]);
  const { searchField, isWanted } = useSearch('Find an event');

  useEffect(() => {
    window.receiveEvent = (name, detail) => {
      // Characters 14 to 22 of the ISO time are minutes, seconds and milliseconds: "30:05.123" for
      // 14:30:05.123.
      const event = {
        id: ++lastId,
        time: new Date().toISOString().slice(14, 23),
        name,
        summary: summarize(detail),
        detail,
      };
      // At 500 events, the oldest one falls off the end.
      setEvents((before) => [event, ...before].slice(0, MOST));
    };
  }, []);

  const shown = events.filter(({ name }) => isWanted(name));
  return (
    <section className="log" hidden={hidden}>
      <h2>Events</h2>
      <div className="search">
        {searchField}
        <button type="button" onClick={() => setEvents([])}>
          Clear
        </button>
      </div>
      {shown.map(({ id, time, name, summary, detail }) => (
        <LogEntry key={id} time={time} name={name} summary={summary} value={detail} />
      ))}
    </section>
  );
}

function summarize(detail: unknown) {
  const { url, response } = (detail ?? {}) as { url?: string; response?: Response };
  // A request to `/tavrin/user/verifyEmail` with status 200 reads "200 user/verifyEmail".
  return url ? `${response?.status ?? 'no answer'} ${url.split('/tavrin/').at(-1)}` : describeValue(detail);
}
