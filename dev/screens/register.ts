import { componentRegistry } from '../../src/shell/componentRegistry';

componentRegistry.ShellReport = async () => (await import('./ShellReport')).ShellReport;
