/** On the console, every page of the sign-in has an address below "/login", and one HTML page for all of them. */
export const isSignInAddress = (path: string) => /^\/login(\/|$)/.test(path);
