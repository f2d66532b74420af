export interface KeyValueStore {
  /** The stored value, or nothing: also when it can't be read. */
  get<Value = string>(key: string): Value | undefined;
  set(key: string, value: unknown): void;
  remove(key: string): void;
  /** The keys that begin with this text. */
  listKeys(start: string): string[];
}

/** What outlives the web view: the API address, the chosen enterprise. */
export const appKeyValueStore = createKeyValueStore(() => localStorage);

/** What ends with the web view: the session of a sign-in, lists that take long to load. */
export const appKeyValueStore2 = createKeyValueStore(() => sessionStorage);

// A web view may refuse storage altogether or be full: screens then work without what they would have kept.
function createKeyValueStore(getStorage: () => Storage): KeyValueStore {
  return {
    get(key) {
      try {
        const text = getStorage().getItem(key);
        return text === null ? undefined : JSON.parse(text);
      } catch {
        return undefined;
      }
    },
    set(key, value) {
      try {
        getStorage().setItem(key, JSON.stringify(value));
      } catch (error) {
        console.warn('Could not keep a value in storage', key, error);
      }
    },
    remove(key) {
      try {
        getStorage().removeItem(key);
      } catch {
        // Nothing is kept where nothing can be removed.
      }
    },
    listKeys(start) {
      try {
        return Object.keys(getStorage()).filter((key) => key.startsWith(start));
      } catch {
        return [];
      }
    },
  };
}
