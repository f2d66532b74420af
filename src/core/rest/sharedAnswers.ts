/** What has come of asking the server. The answer stays while it is asked for anew, and when that fails. */
export interface LoadState<Data> {
  data?: Data;
  /** Neither an answer nor a failure has come yet. */
  isLoading: boolean;
  /** The last request has failed, and there is no earlier answer. It stays true while the next one is on its way. */
  hasFailed: boolean;
}

/** An answer that nobody needs any more is still there for the next screen of the same task. */
const KEEP_MS = 60_000;

const LOADING = { isLoading: true, hasFailed: false };

/**
 * One answer for all parts of a screen that need it. The first one has it fetched. After a failure, so does the next
 * one that comes when all others have gone.
 */
class SharedAnswer<Data> {
  state: LoadState<Data> = LOADING;
  private readonly listeners = new Set<() => void>();
  private request?: Promise<void>;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly fetchAnswer: () => Promise<Data>,
    private readonly forget: () => void,
  ) {
    this.forgetLater();
  }

  readonly subscribe = (listener: () => void) => {
    if (!this.listeners.size && this.state.hasFailed) this.state = LOADING;
    this.listeners.add(listener);
    clearTimeout(this.timer);
    if (this.state.isLoading) this.load();
    return () => {
      this.listeners.delete(listener);
      if (!this.listeners.size) this.forgetLater();
    };
  };

  readonly load = () => {
    this.request ??= this.fetchAnswer().then(
      (data) => this.take(data),
      () => this.end({ ...this.state, isLoading: false, hasFailed: this.state.data === undefined }),
    );
    return this.request;
  };

  take(data: Data) {
    this.end({ data, isLoading: false, hasFailed: false });
  }

  private end(state: LoadState<Data>) {
    this.request = undefined;
    this.state = state;
    for (const listener of this.listeners) listener();
  }

  private forgetLater() {
    this.timer = setTimeout(this.forget, KEEP_MS);
  }
}

/** The shared answers of one person's session. */
export function createSharedAnswers() {
  const answers = new Map<unknown, Map<string, SharedAnswer<unknown>>>();
  return {
    /** The answer of the function `source` to the arguments that `key` names. */
    find<Data>(source: unknown, key: string, fetchAnswer: () => Promise<Data>) {
      const ofSource = answers.get(source) ?? new Map<string, SharedAnswer<unknown>>();
      answers.set(source, ofSource);
      const known = ofSource.get(key) ?? new SharedAnswer<unknown>(fetchAnswer, () => ofSource.delete(key));
      ofSource.set(key, known);
      return known as SharedAnswer<Data>;
    },
    clear: () => answers.clear(),
  };
}

export type SharedAnswers = ReturnType<typeof createSharedAnswers>;
