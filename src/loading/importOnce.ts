/**
 * A loader that remembers what it has imported. Whoever asks again goes on at once, where another import would wait
 * until the page has read all files that are on their way.
 */
export function importOnce<Part>(load: () => Promise<Part>) {
  let part: Promise<Part> | undefined;
  return () => {
    part ??= load();
    // The next call tries again.
    part.catch(() => {
      part = undefined;
    });
    return part;
  };
}
