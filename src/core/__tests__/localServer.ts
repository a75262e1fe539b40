import { LocalServer } from '../../../server/client';

/** The local server of one test file. The core reads its address as it loads, so load it after the start. */
export const server = new (class extends LocalServer {
  override async start() {
    await super.start();
    process.env.EXPO_PUBLIC_SERVER_ROOT = `${this.address}/`;
    process.env.EXPO_PUBLIC_SOCKET_ROOT = this.socketAddress;
    return this;
  }
})();
