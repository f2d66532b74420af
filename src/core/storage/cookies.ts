interface CookieOptions {
  /** Without it the browser takes the folder of the page. */
  path?: string;
  maxAgeSeconds?: number;
  sameSite?: 'None' | 'Lax' | 'Strict';
  secure?: boolean;
}

/** A cookie that can't be read counts as missing: somebody else may have written it. */
export function readCookie(name: string): string | undefined {
  const start = `${encodeURIComponent(name)}=`;
  const cookie = document.cookie.split('; ').find((part) => part.startsWith(start));
  try {
    return cookie && decodeURIComponent(cookie.slice(start.length));
  } catch {
    return undefined;
  }
}

export function writeCookie(name: string, value: string, options: CookieOptions = {}) {
  const { path, maxAgeSeconds, sameSite, secure } = options;
  const parts = [
    `${encodeURIComponent(name)}=${encodeURIComponent(value)}`,
    path && `path=${path}`,
    maxAgeSeconds !== undefined && `max-age=${maxAgeSeconds}`,
    sameSite && `samesite=${sameSite}`,
    secure && 'secure',
  ];
  // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API is missing in older web views.
  document.cookie = parts.filter(Boolean).join('; ');
}

export function removeCookie(name: string, path?: string) {
  writeCookie(name, '', { path, maxAgeSeconds: 0 });
}
