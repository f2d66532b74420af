/**
 * How long the host may take for an answer that nothing can go on without. It may have to ask the person first; but one that
 * has nothing to say must not hold them up for good.
 */
export const HOST_PATIENCE_MS = 120_000;
