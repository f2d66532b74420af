/**
 * The shape of the store. Each slice and API layer adds its own key, in its own file:
 *
 *   declare module "…/core/store/rootState" {
 *     interface RootState {
 *       feed: FeedState;
 *     }
 *   }
 *
 * So the core can type its hooks without knowing any feature.
 */
// biome-ignore lint/suspicious/noEmptyInterface: features fill it by declaration merging.
export interface RootState {}
