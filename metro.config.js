const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// SQLite runs in the browser as WebAssembly.
config.resolver.assetExts.push('wasm');

// A file is read when something of it is first used: a screen opens without the rest of its area.
// Expo's own way of importing makes a copy of React's exports for each file, which the start feels.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

module.exports = config;
