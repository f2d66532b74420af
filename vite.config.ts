import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { appPlugins } from './scripts/appPlugins.ts';
import { attributeNames } from './scripts/attributeNames.ts';
import { compileWhole } from './scripts/compileWhole.ts';
import { hostPages } from './scripts/hostPages.ts';
import { licenceNotices } from './scripts/licenceNotices.ts';
import { missingSettings } from './scripts/missingSettings.ts';
import { nameChunk } from './scripts/nameChunk.ts';
import { nameSmallChunk } from './scripts/nameSmallChunk.ts';
import { preloadHelper } from './scripts/preloadHelper.ts';

export default defineConfig({
  base: './',
  plugins: [
    react(),
    appPlugins(),
    hostPages(),
    attributeNames(),
    preloadHelper(),
    compileWhole(),
    licenceNotices(),
    missingSettings(),
  ],
  build: {
    // The oldest web views that apps still have. What a newer language brings is written in the older one.
    target: ['chrome110', 'safari16.4'],
    // In kB. The chat client is the largest, and loads with the first conversation only.
    chunkSizeWarningLimit: 850,
    rolldownOptions: {
      input: 'src/main.ts',
      output: {
        entryFileNames: 'assets/[name].js',
        chunkFileNames: 'assets/[name]-[hash].js',
        codeSplitting: {
          includeDependenciesRecursively: false,
          groups: [
            { name: nameChunk, debugName: 'shell', priority: 1 },
            { name: nameSmallChunk, debugName: 'small', minShareCount: 2 },
          ],
        },
      },
    },
  },
});
