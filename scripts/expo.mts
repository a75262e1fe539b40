import { createRequire } from 'node:module';

// Expo's tools, without a network and without reports to their maker: node scripts/expo.mts export ...
Object.assign(process.env, { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' });
createRequire(import.meta.url)('expo/bin/cli');
