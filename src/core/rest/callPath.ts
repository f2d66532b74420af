/** The path of a call: callPath`v1/newsfeed/${id}/read`. Whatever a value holds, it can't lead to another call. */
export const callPath = (path: TemplateStringsArray, ...steps: unknown[]) =>
  String.raw(path, ...steps.map(encodeStep));

/** A browser takes even encoded dots for the way up. */
const encodeStep = (step: unknown) =>
  encodeURIComponent(String(step)).replace(/^\.{1,2}$/, (dots) => dots.replaceAll('.', '%252E'));
