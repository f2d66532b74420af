import { createContext, type ReactNode, useContext, useState } from 'react';

interface Place {
  lat: number | null;
  lng: number | null;
}

const UNKNOWN_PLACE: Place = { lat: null, lng: null };

const PositionContext = createContext<[Place, (place: Place) => void]>([UNKNOWN_PLACE, () => {}]);

export const usePosition = () => useContext(PositionContext);

/** Keeps where the device was last, for all screens of a widget. */
export function PositionProvider({ children }: { children: ReactNode }) {
  return <PositionContext value={useState(UNKNOWN_PLACE)}>{children}</PositionContext>;
}
