import { runLater } from '../../core/platform/runLater';

const HANDOVER_MS = 50;

/** An input method may take a moment to hand over the last word. */
export const waitForLastWord = () => new Promise<void>((resolve) => runLater(resolve, HANDOVER_MS));
