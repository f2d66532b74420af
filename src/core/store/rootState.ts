import type { AppState } from '../session/sessionRecords';

/**
 * The shape of the store. Each slice adds its own key, in its own file:
 *
 *   declare module "…/core/store/rootState" {
 *     interface RootState {
 *       feed: FeedState;
 *     }
 *   }
 *
 * So the core can type its hooks without knowing any feature.
 */
export interface RootState {
  /** A copy of the screen's app state. */
  app: Partial<AppState>;
}
