/** What the link of a verification e-mail has brought along: in the page's address, or after the route in its hash. */
export function readVerificationLink({ search, hash } = location) {
  const query = search || hash.slice(hash.indexOf('?') + 1 || hash.length);
  const params = new URLSearchParams(query);
  const status = params.get('emailVerificationStatus');
  return {
    query: params.toString(),
    code: params.get('code') ?? undefined,
    enterpriseName: params.get('enterpriseName') ?? undefined,
    /** Off, the link confirms the changed address of an older profile. */
    isNewProfile: !status || status === 'EmailPendingVerification',
  };
}

/** Takes the code out of the page's address, which people copy and browsers remember. */
export function clearVerificationCode() {
  try {
    history.replaceState(history.state, '', location.href.replace(/([?&])code=[^&#]*&?/, '$1'));
  } catch {
    // Some web views refuse to change the address of a local page.
  }
}
