/** Where people write when the sign-in pages can't help. Empty: there is no such address. */
export const SUPPORT_EMAIL: string = import.meta.env.VITE_SUPPORT_EMAIL ?? '';
