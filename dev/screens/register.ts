/*
 * Adds two development screens to the component registry and replaces how chat connects; each
 * module is imported only when its function is called.
 */
import { chatConnection } from '../../src/features/messenger/chat/chatConnection';
import { componentRegistry } from '../../src/shell/componentRegistry';

componentRegistry.ShellReport = async () => (await import('./ShellReport')).ShellReport;
componentRegistry.PaydayScreen = async () => (await import('./PaydayScreen')).PaydayScreen;

chatConnection.connect = async (credentials) =>
  (await import('../features/messenger/chat/connectStandIn')).connectStandIn(credentials);
