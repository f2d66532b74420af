/*
 * Toggles server troubles that are kept in one comma-separated string, each with an optional path
 * after `@`. The string belongs to the parent: it is parsed on every render, and each change sends
 * back a whole new one.
 */
import { useState } from 'react';

const TROUBLES = [
  ['delay:2000', 'Slow'],
  ['offline', 'Offline'],
  ['silent', 'No answer'],
  ['lost', 'Lost answers'],
  ['401', '401'],
  ['500', '500'],
  ['notJson', 'Not JSON'],
] as const;

interface ConditionSwitchesProps {
  conditions: string;
  change: (conditions: string) => void;
}

/** Troubles of the REST API, which begin and end while the page stays open. */
export function ConditionSwitches({ conditions, change }: ConditionSwitchesProps) {
  // Splitting an empty string gives `['']`, which the filter removes.
  const active = conditions.split(',').filter(Boolean);
  // Kept in state because the string can't hold a path while no trouble is on.
  const [path, setPath] = useState(active[0]?.split('@')[1] ?? '');
  const isOn = (trouble: string) => active.some((condition) => condition.split('@')[0] === trouble);

  // One path serves all troubles: `['offline', '500']` with `chat` becomes
  // `offline@chat,500@chat`.
  const apply = (troubles: string[], newPath: string) =>
    change(troubles.map((trouble) => (newPath ? `${trouble}@${newPath}` : trouble)).join(','));
  // Rebuilt from `TROUBLES`, so a condition not listed there is dropped at the next change.
  const switchedOn = TROUBLES.map(([trouble]) => trouble).filter(isOn);

  return (
    <fieldset className="conditions">
      <legend>The server</legend>
      {TROUBLES.map(([trouble, label]) => (
        <button
          key={trouble}
          type="button"
          aria-pressed={isOn(trouble)}
          onClick={() =>
            apply(isOn(trouble) ? switchedOn.filter((on) => on !== trouble) : [...switchedOn, trouble], path)
          }
        >
          {label}
        </button>
      ))}
      <input
        aria-label="Only calls whose path contains"
        placeholder="only paths with …"
        value={path}
        onChange={(event) => {
          setPath(event.target.value);
          // Takes the value from the event, since `path` still holds the old text in this render.
          apply(switchedOn, event.target.value);
        }}
      />
    </fieldset>
  );
}
