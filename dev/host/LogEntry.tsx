import { memo, useState } from 'react';
import { describeValue } from './describeValue';

interface LogEntryProps {
  time?: string;
  name: string;
  summary?: string;
  value: unknown;
}

/** One line that unfolds. Its value becomes text only then: a part of the store can fill many pages. */
export const LogEntry = memo(({ time, name, summary, value }: LogEntryProps) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <details onToggle={(event) => setIsOpen(event.currentTarget.open)}>
      <summary>
        {time && <time>{time}</time>} {name} <span>{summary}</span>
      </summary>
      {isOpen && <pre>{describeValue(value)}</pre>}
    </details>
  );
});
