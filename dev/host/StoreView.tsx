import { LogEntry } from './LogEntry';
import { useSearch } from './useSearch';
import { useStoreReport } from './useStoreReport';
import type { NotedAction } from './watchStore';

/** The store of the open page: its keys, with the time of their last change, and its last actions. */
export function StoreView() {
  const report = useStoreReport();
  const { searchField, isWanted } = useSearch('Find a key or an action');
  const { state = {}, actions = [] } = report ?? {};
  const keys = Object.keys(state).filter(isWanted);
  const namedActions = actions
    .map((noted) => ({ ...noted, ...nameAction(noted.action) }))
    .filter(({ name, summary = '' }) => isWanted(name) || isWanted(summary));

  return (
    <section className="log">
      <h2>Store</h2>
      <div className="search">{searchField}</div>
      {!report && <p>The open page has no store yet.</p>}
      <div className="keys">
        {keys.map((key) => (
          <LogEntry
            key={key}
            time={actions.find(({ changedKeys }) => changedKeys.includes(key))?.time}
            name={key}
            summary={Object.keys(state[key] ?? {}).join(', ')}
            value={state[key]}
          />
        ))}
      </div>
      <h3>Last actions</h3>
      {namedActions.map(({ id, time, name, summary, action }) => (
        <LogEntry key={id} time={time} name={name} summary={summary} value={action} />
      ))}
    </section>
  );
}

interface CallMeta {
  arg?: { endpointName?: string };
  requestStatus?: string;
  /** Whether no call was made, because the answer was there already or on its way. */
  condition?: boolean;
}

/** The calls of an API layer share their types: only the endpoint tells them apart. */
function nameAction({ type, meta = {} }: NotedAction['action']): { name: string; summary?: string } {
  const { arg, requestStatus, condition } = meta as CallMeta;
  if (!arg?.endpointName) return { name: type };
  return { name: `${arg.endpointName} ${condition ? 'skipped' : requestStatus}`, summary: type };
}
