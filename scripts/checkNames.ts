/** One name, one thing: no two files of the program export the same name. Run by `npm run check`. */
import { readFileSync } from 'node:fs';
import { listSourceFiles } from './sourceFiles.ts';

const EXPORT = /^export (?:async )?(?:function|const|class|enum|interface|type) (\w+)/gm;

const homes = new Map<string, string>();
for (const file of listSourceFiles('src')) {
  // The signatures of an overloaded function repeat its name.
  const names = new Set(Array.from(readFileSync(file, 'utf8').matchAll(EXPORT), ([, name = '']) => name));
  for (const name of names) {
    const home = homes.get(name);
    if (home) {
      console.error(`${name}: ${home} and ${file} export different things by one name`);
      process.exitCode = 1;
    }
    homes.set(name, file);
  }
}
