/** Stands in place of "Wagestream" in a text when the worker's instant-pay record has `showStreamInfo`. */
export const INSTANT_PAY_PARTNER_DISPLAY_NAME = 'Stream';

/** Help pages of the partner, for when the worker's instant-pay record names none. */
export const INSTANT_PAY_HELP_URL_ENROLLED: string | undefined = import.meta.env
  .VITE_INSTANT_PAY_HELP_URL_ENROLLED;
export const INSTANT_PAY_HELP_URL_ELIGIBLE: string | undefined = import.meta.env
  .VITE_INSTANT_PAY_HELP_URL_ELIGIBLE;

export const TERMS_OF_SERVICE_URL: string | undefined = import.meta.env.VITE_TERMS_OF_SERVICE_URL;
