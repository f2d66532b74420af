/** A failure with words for the worker. Without any, the screen says that something went wrong. */
export class WorkerError extends Error {}
