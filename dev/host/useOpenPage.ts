import { useRef, useState } from 'react';
import { writeConditionsCookie } from '../api/conditions';

/** The page in the phone. This page's own address always tells which one and in what state. */
export function useOpenPage() {
  const frame = useRef<HTMLIFrameElement>(null);
  const [address, setAddress] = useState(() => new URLSearchParams(location.search));
  const panel = address.get('panel') ?? '';
  const [firstUrl] = useState(() => toFrameUrl(address));

  const show = (next: URLSearchParams) => {
    history.replaceState(null, '', `?${next}`);
    setAddress(next);
  };

  return {
    frame,
    firstUrl,
    address,
    page: address.get('page') ?? 'index',
    /** Loads the page anew with these changes; an empty text takes a field away. */
    open: (changes: Record<string, string>) =>
      frame.current?.contentWindow?.location.replace(toFrameUrl(change(address, changes))),
    /** What stands beside the phone: "store", or the events without one. The page in the phone stays open. */
    panel,
    showPanel: (next: string) => show(change(address, { panel: next })),
    /** Makes calls of the open page fail or succeed from now on. */
    setConditions: (api: string) => {
      // biome-ignore lint/suspicious/noDocumentCookie: the cookie store is asynchronous, the next call may not be.
      document.cookie = writeConditionsCookie(api);
      show(change(address, { api }));
    },
    /** The page in the frame may also have gone elsewhere on its own, as after a sign-in. */
    followFrame: () => {
      const { pathname = '/', search } = frame.current?.contentWindow?.location ?? {};
      const page = pathname.slice(1).replace('.html', '');
      const fields = new URLSearchParams([['page', page], ...new URLSearchParams(search)]);
      show(change(fields, { panel }));
    },
  };
}

function change(address: URLSearchParams, changes: Record<string, string>) {
  const fields = { ...Object.fromEntries(address), ...changes };
  return new URLSearchParams(Object.entries(fields).filter(([, value]) => value));
}

export function toFrameUrl(address: URLSearchParams) {
  const { page = 'index', panel, ...fields } = Object.fromEntries(address);
  return `/${page}.html?${new URLSearchParams(fields)}`;
}
