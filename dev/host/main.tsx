/*
 * Mounts the development host in the page's `#host` element.
 */
import { createRoot } from 'react-dom/client';
import { DevelopmentHost } from './DevelopmentHost';

createRoot(document.querySelector('#host') as Element).render(<DevelopmentHost />);
