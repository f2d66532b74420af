/*
 * Traces the modules in a bundle's chunks back to their package folders, reads each folder once
 * and emits the sorted notices as one text file, parted by dashed lines.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

const PACKAGE_FOLDER = /^.*\/node_modules\/(?:@[^/]+\/)?[^/]+(?=\/)/;

/** Writes the notices that the licences of shipped packages ask for into one file beside the pages. */
export function licenceNotices(): Plugin {
  return {
    name: 'licence-notices',
    generateBundle(_options, bundle) {
      const modules = Object.values(bundle).flatMap((file) =>
        file.type === 'chunk' ? Object.keys(file.modules) : [],
      );
      // A null character can mark ids that plugins made up. Modules outside `node_modules` match
      // nothing and drop out.
      const folders = modules.flatMap((id) => PACKAGE_FOLDER.exec(id.replace('\0', '')) ?? []);
      const notices = [...new Set(folders)].map(readNotice).sort();
      this.emitFile({
        type: 'asset',
        fileName: 'licences.txt',
        source: notices.join(`\n${'-'.repeat(80)}\n`),
      });
    },
  };
}

function readNotice(folder: string) {
  const { name, version, license } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  const texts = readdirSync(folder)
    .filter((file) => /^(licen[cs]e|copying|notice)/i.test(file))
    .map((file) => readFileSync(join(folder, file), 'utf8').trim());
  return [`${name} ${version} (${license})`, ...texts, ''].join('\n\n');
}
