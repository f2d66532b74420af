/** The account at the media host; addresses of its pictures and videos carry it. */
export const MEDIA_HOST_ACCOUNT: string = import.meta.env.VITE_MEDIA_HOST_ACCOUNT ?? 'tavrin';

/** The API of the media host, with a slash at its end. */
export const MEDIA_HOST_URL: string = import.meta.env.VITE_MEDIA_HOST_URL ?? '/tavrin/media/';
