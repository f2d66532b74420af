/** How long somebody waits before a one-time code or a verification e-mail can be sent again. */
export const OTP_RESEND_DELAY_MS = 60_000;
