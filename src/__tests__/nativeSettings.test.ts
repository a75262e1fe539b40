import { execFileSync } from 'node:child_process';

/** The attributes of the app in Android's manifest, as a build generates it from app.config.ts. */
function androidApplication(): Record<string, string> {
  const command = ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'];
  const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  const output = execFileSync(process.execPath, command, { env, encoding: 'utf8', stdio: 'pipe' });
  const { android } = JSON.parse(output)._internal.modResults;
  return android.manifest.manifest.application[0].$;
}

// React Native mirrors an app in languages such as Arabic only if its manifest supports that.
test('Android lays out the app from left to right in every language', () => {
  expect(androidApplication()).toMatchObject({
    'android:supportsRtl': 'false',
    'tools:replace': 'android:supportsRtl',
  });
});
