import { server } from './localServer';
import { addressOf } from './network';

let ask: (typeof import('../connection/request'))['ask'];
beforeAll(async () => {
  await server.start();
  ({ ask } = await import('../connection/request'));
});
afterAll(() => server.stop());

test('a form reaches the server whole, with its lists and files', async () => {
  const text = 'Baptised in the river, Grüße\n'.repeat(5000);
  await ask({
    path: 'api/christian_identity',
    token: 'none',
    quiet: true,
    fields: {
      commit: 1,
      left_out: undefined,
      'church[]': ['St Mary & St John', 'Grüner Weg'],
      'certificate[]': [
        { uri: addressOf(text), type: 'text/plain', name: 'certificate.txt' },
        { uri: addressOf('photo'), type: 'image/jpeg', name: 'church.jpg' },
      ],
    },
  });

  const [{ fields, files, headers }] = await server.requests('api/christian_identity');
  const field = 'certificate[]';
  expect(fields).toEqual({ commit: '1', 'church[]': ['St Mary & St John', 'Grüner Weg'] });
  expect(files).toEqual([
    { field, name: 'certificate.txt', type: 'text/plain', size: Buffer.byteLength(text) },
    { field, name: 'church.jpg', type: 'image/jpeg', size: 5 },
  ]);
  expect(headers).not.toHaveProperty('accesstoken');
});

test('a request without fields has no body', async () => {
  const outcome = await ask({ path: 'api/country_list', token: 'none' });
  expect(outcome.kind).toBe('done');
  const [{ headers }] = await server.requests('api/country_list');
  expect(headers).toMatchObject({ 'content-type': 'multipart/form-data', 'content-length': '0' });
});
