import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { hostPages } from './scripts/hostPages.ts';
import { localeBundles } from './scripts/localeBundles.ts';
import { nameChunk } from './scripts/nameChunk.ts';

export default defineConfig({
  base: './',
  plugins: [react(), localeBundles(), hostPages()],
  build: {
    modulePreload: { polyfill: false },
    rolldownOptions: {
      input: 'src/main.ts',
      output: {
        entryFileNames: 'assets/[name].js',
        chunkFileNames: 'assets/[name]-[hash].js',
        codeSplitting: {
          includeDependenciesRecursively: false,
          groups: [{ name: nameChunk, debugName: 'shared' }],
        },
      },
    },
  },
});
