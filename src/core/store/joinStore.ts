import type { Middleware, Reducer } from '@reduxjs/toolkit';

interface StoreLayer<State> {
  /** The layer's key in the store. */
  reducerPath: string;
  reducer: Reducer<State>;
  // biome-ignore lint/suspicious/noExplicitAny: each layer has a state of its own.
  middleware?: Middleware<any, any>;
}

// biome-ignore lint/suspicious/noExplicitAny: as above.
let layers: readonly StoreLayer<any>[] = [];
const followers = new Set<() => void>();

/**
 * Makes a slice or an API layer part of every store, also of one that is there already. It loads with the first screen
 * that imports it: setting up all of them would take a phone longer than drawing the first post.
 *
 * Returns what reads the slice from the store. Nothing else does, so code that can read a slice has made it join.
 */
export function joinStore<State>(layer: StoreLayer<State>) {
  layers = [...layers, layer];
  for (const follow of followers) follow();
  return (state: object) => (state as Record<string, State>)[layer.reducerPath] as State;
}

export const getStoreLayers = () => layers;

/** Calls back whenever another layer joins, until the returned function is called. */
export function followStoreLayers(follow: () => void) {
  followers.add(follow);
  return () => void followers.delete(follow);
}
