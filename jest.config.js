/** One platform's way of resolving and compiling, with import() made into what Jest can load. */
function platform(name, options) {
  const { transform, transformIgnorePatterns } = require(`jest-expo/${name}/jest-preset`);
  const [sources, [babelJest, babelOptions]] = Object.entries(transform).find(([, transformer]) =>
    Array.isArray(transformer),
  );
  const plugins = ['@babel/plugin-transform-dynamic-import'];
  return {
    displayName: name,
    preset: `jest-expo/${name}`,
    transform: { [sources]: [babelJest, { ...babelOptions, plugins }] },
    // The HTML reader and its parts come as modules only.
    transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
      pattern.replace('(?!(', '(?!(htmlparser2|dom[a-z-]+/|entities|'),
    ),
    setupFiles: ['<rootDir>/src/platform/__tests__/nativeFakes.ts'],
    // What react-redux offers to phones is in a form that Jest can't load.
    moduleNameMapper: { '^react-redux$': require.resolve('react-redux') },
    ...options,
  };
}

const endingIn = (...endings) => endings.map((ending) => `\\.${ending}\\.test\\.tsx?$`);

/**
 * Most tests run as on Android and as on iOS; what talks to the device also as in a browser. Rules that
 * know no device, in files ending in `.rule.test.ts`, run once, in plain Node.
 */
module.exports = {
  projects: [
    ...['android', 'ios'].map((name) =>
      platform(name, {
        testMatch: ['<rootDir>/src/**/__tests__/**/*.test.ts?(x)'],
        testPathIgnorePatterns: ['/node_modules/', ...endingIn('browser', 'rule')],
      }),
    ),
    platform('web', {
      // Where the bundler serves the app; the local server answers no foreign page.
      testEnvironmentOptions: { url: 'http://localhost:8081' },
      testMatch: [
        '<rootDir>/src/platform/__tests__/*.test.ts?(x)',
        '<rootDir>/src/core/__tests__/upload.test.ts',
      ],
      testPathIgnorePatterns: ['/node_modules/', ...endingIn('phone', 'rule')],
    }),
    platform('node', {
      testMatch: ['<rootDir>/src/**/__tests__/**/*.rule.test.ts'],
      setupFiles: [],
    }),
  ],
};
