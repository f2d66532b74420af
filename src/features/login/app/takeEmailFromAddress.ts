/** Takes somebody's e-mail address out of the page's, where a link has put it: people keep and share those. */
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
