import { type ReactNode, useState } from 'react';
import { BrowserRouter } from 'react-router';
import { useIsConsole } from '../../../core/session/AppContext';
import { FlowRouter } from '../../../ui/navigation/FlowRouter';

const BASE = '/mobile-epr';

/** On the console each screen has an address of its own; the phone's app knows nothing but "back". */
export function EprRouter({ children }: { children: ReactNode }) {
  return useIsConsole() ? <AddressRouter>{children}</AddressRouter> : <FlowRouter>{children}</FlowRouter>;
}

function AddressRouter({ children }: { children: ReactNode }) {
  // The router draws nothing at an address outside its base.
  useState(() => {
    const isWithin = `${location.pathname}/`.startsWith(`${BASE}/`);
    if (!isWithin) history.replaceState(null, '', `${BASE}/`);
  });
  return <BrowserRouter basename={BASE}>{children}</BrowserRouter>;
}
