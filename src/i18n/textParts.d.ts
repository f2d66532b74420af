/** Made by scripts/partLoaders.ts: where a built page finds the texts of its parts, and in which languages. */
declare module 'virtual:text-parts' {
  export const folder: string;
  /** None in development and in tests, which have whole tables. */
  export const languages: string[];
}
