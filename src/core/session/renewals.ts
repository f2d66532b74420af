/** By each session that the server has renewed on this page, the one that took its place. */
const successors = new Map<string, string>();
const followers = new Set<(sent: string, received: string) => void>();

/** The session by which the server knows somebody now: the app goes on passing the one that it has given first. */
export function findLatestSession(sessionId?: string): string | undefined {
  const next = successors.get(sessionId ?? '');
  return next ? findLatestSession(next) : sessionId;
}

/** Tells all screens of the page: the server refuses the session before, and one of them would sign the person out. */
export function shareRenewal(sent: string, received: string) {
  successors.delete(received);
  successors.set(sent, received);
  for (const follow of followers) follow(sent, received);
}

export function followRenewals(follow: (sent: string, received: string) => void) {
  followers.add(follow);
  return () => void followers.delete(follow);
}

/** For tests, which share one page. */
export const forgetRenewals = () => successors.clear();
