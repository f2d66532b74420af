/** Takes the place of the built module of this name, which would reach the real chat service. */
export { connectStandIn as connectSendbird } from './connectStandIn';
