import type { ENGLISH_TABLES } from './localeFiles';

type EnglishTables = typeof ENGLISH_TABLES;
type Namespace = keyof EnglishTables;

/** A dot walks into a group. */
type KeysOf<Table> = {
  [Key in keyof Table & string]: Table[Key] extends string | string[] ? Key : `${Key}.${KeysOf<Table[Key]>}`;
}[keyof Table & string];

/** "like" of the namespace at hand, or "global:cancel" of another one. */
export type TextKey<Own extends string> =
  | KeysOf<EnglishTables[Own & Namespace]>
  | { [Name in Namespace]: `${Name}:${KeysOf<EnglishTables[Name]>}` }[Namespace];
