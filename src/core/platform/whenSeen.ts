/** Resolves once the page is visible. Wait for this before each new try, so that a phone in a pocket makes none. */
export async function whenSeen() {
  while (document.hidden) {
    await new Promise((resolve) => document.addEventListener('visibilitychange', resolve, { once: true }));
  }
}
