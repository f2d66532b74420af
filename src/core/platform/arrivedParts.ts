export type LoadPart<Part = unknown> = () => Promise<Part>;

const parts = new WeakMap<LoadPart, unknown>();

/** Runs an import on demand, and keeps what it brings for `takePart`. */
export async function loadPart<Part>(load: LoadPart<Part>) {
  const part = await load();
  parts.set(load, part);
  return part;
}

/** The part if it has arrived: it can be drawn at once. A promise, even a kept one, costs a tap a frame or two. */
export const takePart = <Part>(load: LoadPart<Part>) => parts.get(load) as Part | undefined;
