/** Whether an address leads to the web. Any other could run a script, open a file or start an app. */
export function isWebAddress(address: string) {
  try {
    return Boolean(address) && /^https?:$/.test(new URL(address, location.href).protocol);
  } catch {
    return false;
  }
}
