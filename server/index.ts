import { reset } from './areas.ts';
import { createHttpServer } from './http.ts';
import { host, port, socketPort } from './settings.ts';
import { createSocketServer } from './socket.ts';

reset();
const { http } = createSocketServer();
http.listen(socketPort, host);
createHttpServer().listen(port, host, () => {
  console.log(`Vellora's local server: http://localhost:${port}`);
});
