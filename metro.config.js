const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// SQLite runs in the browser as WebAssembly.
config.resolver.assetExts.push('wasm');

// With `inlineRequires`, a file is run only when it is first used, so a screen opens without the rest of its
// area. `experimentalImportSupport` would copy React's exports for each file, which makes the start slower.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

module.exports = config;
