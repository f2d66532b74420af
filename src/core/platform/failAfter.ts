/** Waits for the work, and fails with "Timeout" when that takes longer. The work itself goes on. */
export function failAfter<Result>(milliseconds: number, work: Promise<Result>) {
  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Timeout')), milliseconds);
  });
  return Promise.race([work, timeout]).finally(() => clearTimeout(timer));
}
