import type { Middleware, Reducer } from '@reduxjs/toolkit';

interface StoreLayer {
  /** The layer's key in the store. */
  reducerPath: string;
  // biome-ignore lint/suspicious/noExplicitAny: each layer has a state of its own.
  reducer: Reducer<any>;
  // biome-ignore lint/suspicious/noExplicitAny: as above.
  middleware?: Middleware<any, any>;
}

let layers: readonly StoreLayer[] = [];
const followers = new Set<() => void>();

/**
 * Makes an API layer, or a slice that few screens need, part of every store, also of one that is there already. It loads
 * with the first screen that imports it: setting up all of them would take a phone longer than drawing the first post.
 */
export function joinStore(layer: StoreLayer) {
  layers = [...layers, layer];
  for (const follow of followers) follow();
}

export const getApiLayers = () => layers;

/** Calls back whenever another layer joins, until the returned function is called. */
export function followApiLayers(follow: () => void) {
  followers.add(follow);
  return () => void followers.delete(follow);
}
