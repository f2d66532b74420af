import { useEffect, useState } from 'react';

interface ReceivedEvent {
  id: number;
  time: string;
  name: string;
  /** What the list shows of the detail, which unfolds. */
  summary: string;
  detail: string;
}

declare global {
  interface Window {
    /** A host page calls it for every event that it raises. */
    receiveEvent?: (name: string, detail: unknown) => void;
  }
}

const MOST = 500;
let lastId = 0;

/** Every event between app and screens, newest first. */
export function EventLog() {
  const [events, setEvents] = useState<ReceivedEvent[]>([]);
  const [search, setSearch] = useState('');

  useEffect(() => {
    window.receiveEvent = (name, detail) => {
      const event = {
        id: ++lastId,
        time: new Date().toISOString().slice(14, 23),
        name,
        summary: summarize(detail),
        detail: describe(detail),
      };
      setEvents((before) => [event, ...before].slice(0, MOST));
    };
  }, []);

  const shown = events.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()));
  return (
    <section className="events">
      <h2>Events</h2>
      <div>
        <input
          type="search"
          aria-label="Find an event"
          placeholder="Find an event"
          value={search}
          onChange={(event) => setSearch(event.target.value)}
        />
        <button type="button" onClick={() => setEvents([])}>
          Clear
        </button>
      </div>
      {shown.map(({ id, time, name, summary, detail }) => (
        <details key={id}>
          <summary>
            <time>{time}</time> {name} <span>{summary}</span>
          </summary>
          <pre>{detail}</pre>
        </details>
      ))}
    </section>
  );
}

function summarize(detail: unknown) {
  const { url, response } = (detail ?? {}) as { url?: string; response?: Response };
  return url ? `${response?.status ?? 'no answer'} ${url.split('/tavrin/').at(-1)}` : describe(detail);
}

function describe(detail: unknown) {
  const readable = (_: string, value: unknown) => {
    if (value instanceof Error) return String(value);
    // The page in the frame has a class Response of its own.
    if (Object.prototype.toString.call(value) === '[object Response]') return `${(value as Response).status}`;
    return value;
  };
  return JSON.stringify(detail, readable, 2) ?? '';
}
