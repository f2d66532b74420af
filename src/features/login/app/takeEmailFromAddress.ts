/** The e-mail that a link has put into the page's address. It is taken out there: people keep and share addresses. */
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
