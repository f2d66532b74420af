import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { localeBundles } from './scripts/localeBundles.ts';

export default defineConfig({
  base: './',
  plugins: [react(), localeBundles()],
});
