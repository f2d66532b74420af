/*
 * Lets a developer call API endpoints by hand and watch the answers. The store report supplies the
 * state, the dispatch and a loader for the layers; each endpoint becomes a row. A row keeps only
 * the key of its last call and looks the answer up in the report's state.
 */
import { useEffect, useState } from 'react';
import type { ApiEndpoint, ApiLayer } from './apiLayers';
import { CallGroups, CallRow } from './CallGroups';
import { describeValue } from './describeValue';
import { useStoreReport } from './useStoreReport';
import type { StoreReport } from './watchStore';

/** Every endpoint of the API layers as a button, with its argument to edit and the answer to its last call. */
export function ApiCallList() {
  const report = useStoreReport();
  const [layers, setLayers] = useState<ApiLayer[]>([]);
  const loadApiLayers = report?.loadApiLayers;
  useEffect(() => {
    loadApiLayers?.().then(setLayers);
  }, [loadApiLayers]);

  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!report) return null;
  const groups = layers.map(({ name: layer, endpoints }) => ({
    title: layer,
    calls: endpoints.map((endpoint) => ({
      text: endpoint.name,
      row: <EndpointRow key={endpoint.name} endpoint={endpoint} layer={layer} report={report} />,
    })),
  }));
  return <CallGroups searchLabel="Find an API call" groups={groups} />;
}

interface EndpointRowProps {
  endpoint: ApiEndpoint;
  layer: string;
  report: StoreReport;
}

/** The answer is the store's: that of a stream grows. */
function EndpointRow({ endpoint, layer, report }: EndpointRowProps) {
  const { name, example, exampleText, call } = endpoint;
  const [answerKey, setAnswerKey] = useState('');
  const answers = report.state[layer] as Answers | undefined;
  // The key belongs to either a query or a mutation, so both maps are tried. Before the first call
  // it is empty and finds nothing.
  const answer = answers?.queries[answerKey] ?? answers?.mutations[answerKey];

  const callWith = (args: string) => {
    // The brackets turn the field's text into an array, of which only the first value is used:
    // `{"a":1}, 2` gives `{"a":1}`. Empty text gives `[]`, so `example` steps in.
    const [argument = example] = JSON.parse(`[${args}]`);
    const { queryCacheKey, requestId } = call(report.dispatch, argument);
    // A call that has a `queryCacheKey` is found by it; otherwise `requestId` is the key.
    setAnswerKey(queryCacheKey ?? requestId);
  };

  return (
    <>
      <CallRow name={name} args={exampleText} call={callWith} />
      {answer && (
        <pre className={answer.status}>{describeValue(answer.error ?? answer.data) || answer.status}</pre>
      )}
    </>
  );
}

interface Answers {
  queries: Record<string, Answer | undefined>;
  mutations: Record<string, Answer | undefined>;
}

interface Answer {
  status: 'pending' | 'fulfilled' | 'rejected';
  data?: unknown;
  error?: unknown;
}
