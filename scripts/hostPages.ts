import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { Plugin, Rollup } from 'vite';

/** The pages that the native app opens. Its code knows them by these names. */
export const HOST_PAGES = [
  'announcement_create',
  'announcement_list',
  'announcement_view',
  'chat-copilot',
  'employee_performance',
  'feature-enablement',
  'feedback-form',
  'index',
  'instant_pay',
  'login',
  'mobile-time-off',
  'mobile-timesheet',
  'mobile_clocking_widget',
  'my-work-profiles',
  'notifications_center',
  'onboard-notifications-center',
  'profile-settings',
  'profile_management',
  'terms-of-service-standalone',
  'widget',
];

/** The page's line for the program, in development. A build puts its own files there. */
export const ENTRY_TAG = '<script type="module" src="/src/main.ts"></script>';
const TEMPLATES = 'host/templates/';
/**
 * The page asks for the libraries that take longest to start. All else has to wait until the main script asks for it: on
 * a slow network, whatever comes along delays what comes first.
 */
const FIRST_LIBRARIES = ['react', 'reactDom'];

/**
 * The page's HTML, still holding `{integration_code}`: the one that all share, with the parts that are its own, or else
 * those of all pages.
 */
export function readHostPage(name: string) {
  return readFileSync('host/page.html', 'utf8').replace(
    /(?:<!--|\/\*) (\S+) (?:-->|\*\/)/g,
    (_, part: string) => readFirst(`host/${name}.${part}`, `host/page.${part}`),
  );
}

function readFirst(...files: string[]) {
  const file = files.find(existsSync);
  return file ? readFileSync(file, 'utf8').trim() : '';
}

/** Writes the host pages and templates beside the scripts. */
export function hostPages(): Plugin {
  return {
    name: 'host-pages',
    apply: 'build',
    generateBundle(_, bundle) {
      const chunks = Object.values(bundle).filter((file) => file.type === 'chunk');
      const scripts = buildScriptTags(chunks);
      for (const name of HOST_PAGES) {
        const page = readHostPage(name);
        const source = name === 'login' ? findScripts(page, scripts) : page.replace(ENTRY_TAG, scripts);
        this.emitFile({ type: 'asset', fileName: `${name}.html`, source });
      }
      for (const name of readdirSync(TEMPLATES)) {
        this.emitFile({
          type: 'asset',
          fileName: `templates/${name}`,
          source: readFileSync(TEMPLATES + name),
        });
      }
    },
  };
}

/**
 * The console serves the sign-in at every address below "/login", where "./assets/" would lead elsewhere. The tags are
 * written while the page is read, since its code counts on the scripts; a `<base>` would change the links within the page.
 */
function findScripts(page: string, scripts: string) {
  const tags = JSON.stringify(scripts).replaceAll('</', '<\\/');
  // Without the origin, a path that begins with two slashes would name a stranger's host.
  const path = String.raw`location.pathname.replace(/\/login(\.html)?(\/.*)?$|\/[^/]*$/, "/")`;
  return page
    .replace(ENTRY_TAG, '')
    .replace(
      '<script>',
      () => `<script>\n      document.write(${tags}.replaceAll("./", location.origin + ${path}));`,
    );
}

/**
 * The main script comes first, since it starts the session's calls. Its version stands in the address alone: a
 * chunk that imported it would run the program twice.
 */
function buildScriptTags(chunks: Rollup.OutputChunk[]) {
  const entry = chunks.find((chunk) => chunk.isEntry);
  if (!entry) throw new Error('The build has no entry');
  const importer = chunks.find((chunk) => chunk.imports.includes(entry.fileName));
  if (importer) throw new Error(`${importer.fileName} imports the entry`);
  const version = createHash('sha256').update(entry.code).digest('hex').slice(0, 12);
  const libraries = chunks.filter(({ name }) => FIRST_LIBRARIES.includes(name));
  return [
    ...entry.imports.map(buildPreload),
    `<script type="module" src="./${entry.fileName}?v=${version}"></script>`,
    // As `importPart` asks for them: one that gets lost can be asked for again.
    ...libraries.map(({ fileName }) => `<link rel="preload" as="fetch" crossorigin href="./${fileName}">`),
  ].join('\n    ');
}

const buildPreload = (fileName: string) => `<link rel="modulepreload" href="./${fileName}">`;
