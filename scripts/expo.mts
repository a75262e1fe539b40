import { createRequire } from 'node:module';

// Runs the Expo command line without a network and without telemetry: node scripts/expo.mts export ...
Object.assign(process.env, { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' });
createRequire(import.meta.url)('expo/bin/cli');
