export type LoadPart<Part = unknown> = () => Promise<Part>;

const parts = new WeakMap<LoadPart, unknown>();

/** Runs an import on demand, and keeps what it brings for `takePart`. */
export async function loadPart<Part>(load: LoadPart<Part>) {
  const part = await load();
  parts.set(load, part);
  return part;
}

/** What `loadPart` has brought, if it is there already. To wait for its promise would cost a tap a frame or two. */
export const takePart = <Part>(load: LoadPart<Part>) => parts.get(load) as Part | undefined;
