/** The company's account at the media host. Addresses of its pictures and videos carry the name. */
export const mediaHostSettings = {
  cloud_name: (import.meta.env.VITE_MEDIA_HOST_ACCOUNT ?? 'tavrin') as string,
};

/** The API of the media host, with a slash at its end. */
export const MEDIA_HOST_URL: string = import.meta.env.VITE_MEDIA_HOST_URL ?? '/tavrin/media/';
