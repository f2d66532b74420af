/**
 * Whether a call has failed because the server said no. After any other failure the server may have done what it was
 * asked: only its answer was lost, or a gateway before it gave up first.
 */
export function isRefusal(error: unknown) {
  const { status } = error as { status?: unknown };
  return typeof status === 'number' && status < 500;
}
