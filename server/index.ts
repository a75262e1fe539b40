/*
 * Calls the reset of the areas first, then opens the socket port and the HTTP port on one host, so
 * no request can come in before that call.
 */
import type { Server } from 'node:http';

import { reset } from './areas.ts';
import { createHttpServer } from './http.ts';
import { host, port, socketPort } from './settings.ts';
import { createSocketServer } from './socket.ts';

function listen(server: Server, name: string, port: number) {
  server.once('error', (error: NodeJS.ErrnoException) => {
    // Thrown inside an event handler, so it ends the process.
    if (error.code !== 'EADDRINUSE') throw error;
    console.error(`Port ${port} is already in use. Set another one in ${name}.`);
    process.exit(1);
  });
  return server.listen(port, host);
}

reset();
listen(createSocketServer().http, 'SOCKET_PORT', socketPort);
listen(createHttpServer(), 'PORT', port).once('listening', () => {
  console.log(`Vellora's local server: http://localhost:${port}`);
});
