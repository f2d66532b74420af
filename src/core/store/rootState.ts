import type { AppState } from '../session/sessionRecords';

/** What every store holds. All else joins with the screens that need it: `joinStore` gives what reads it. */
export interface RootState {
  /** A copy of the screen's app state. */
  app: Partial<AppState>;
}
