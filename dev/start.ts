import { parseArgs } from 'node:util';
import { createServer, type Plugin } from 'vite';
import { listLibraries } from '../scripts/listLibraries.ts';

/** Plays the native app and the REST API. A change to one of its files counts at once, with fresh records. */
const neighbours: Plugin = {
  name: 'neighbours',
  configureServer(server) {
    server.middlewares.use(async (request, response, next) => {
      try {
        const { answer } = await server.ssrLoadModule('/dev/server/developmentHost.ts');
        await answer(server, request, response, next);
      } catch (error) {
        next(error);
      }
    });
  },
};

/** `npm start -- --host` shows the page to phones in the same network, too. */
const { host, port } = parseArgs({ options: { host: { type: 'boolean' }, port: { type: 'string' } } }).values;

const server = await createServer({
  plugins: [neighbours],
  server: { host, port: port ? Number(port) : undefined },
  optimizeDeps: {
    include: listLibraries(),
    entries: ['src/**/*.{ts,tsx}', 'dev/{gallery,host,screens}/**/*.tsx', '!**/*.test.*'],
  },
});
await server.listen();
server.printUrls();
if (process.stdout.isTTY) server.openBrowser();
