/** The e-mail address that a link has brought along. It leaves the page's address, which may be kept or shared. */
export function takeEmailFromAddress() {
  const url = new URL(location.href);
  const email = url.searchParams.get('email') ?? undefined;
  url.searchParams.delete('email');
  try {
    if (email) history.replaceState(history.state, '', url);
  } catch {
    // Some web views refuse to change the address of a local page.
  }
  return email;
}
