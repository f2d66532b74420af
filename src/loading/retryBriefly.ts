const PAUSES_MS = [500, 2000];

/** Tries twice more, for what a page is useless without: a weak signal often comes back within seconds. */
export async function retryBriefly<Result>(
  load: () => Promise<Result>,
  pausesMs = PAUSES_MS,
): Promise<Result> {
  try {
    return await load();
  } catch (error) {
    const [pauseMs, ...laterPausesMs] = pausesMs;
    if (pauseMs === undefined) throw error;
    await new Promise((resolve) => setTimeout(resolve, pauseMs));
    return retryBriefly(load, laterPausesMs);
  }
}
