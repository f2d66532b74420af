/** Resolves once somebody sees the page: at once, unless the phone is in a pocket. Whatever tries again there waits for this. */
export async function whenSeen() {
  while (document.hidden) {
    await new Promise((resolve) => document.addEventListener('visibilitychange', resolve, { once: true }));
  }
}
