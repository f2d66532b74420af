/**
 * How long a screen waits for an answer of the host without which it can't go on. The host may have to ask the person
 * first; but one that never answers must not hold them up for good.
 */
export const HOST_PATIENCE_MS = 120_000;
