import { createServer, type Plugin } from 'vite';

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

const server = await createServer({
  plugins: [neighbours],
  // All libraries at once: one that is found later reloads the page.
  optimizeDeps: { entries: ['src/**/*.{ts,tsx}', 'dev/{gallery,host,screens}/**/*.tsx', '!**/*.test.*'] },
});
await server.listen();
server.printUrls();
if (process.stdout.isTTY) server.openBrowser();
