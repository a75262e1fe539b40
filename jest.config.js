/** One platform's way of resolving and compiling, with import() made into what Jest can load. */
function platform(name, options) {
  const { transform, transformIgnorePatterns } = require(`jest-expo/${name}/jest-preset`);
  const [sources, [babelJest, babelOptions]] = Object.entries(transform).find(([, transformer]) =>
    Array.isArray(transformer),
  );
  const plugins = ['@babel/plugin-transform-dynamic-import'];
  return {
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

const allBut = (ending) => ['/node_modules/', `\\.${ending}\\.test\\.tsx?$`];

/** Every test runs as on Android and as on iOS; what talks to the device also as in a browser. */
module.exports = {
  projects: [
    ...['android', 'ios'].map((name) =>
      platform(name, {
        testMatch: ['<rootDir>/src/**/__tests__/**/*.test.ts?(x)'],
        testPathIgnorePatterns: allBut('browser'),
      }),
    ),
    platform('web', {
      // Where the bundler serves the app; the local server answers no foreign page.
      testEnvironmentOptions: { url: 'http://localhost:8081' },
      testMatch: [
        '<rootDir>/src/platform/__tests__/*.test.ts?(x)',
        '<rootDir>/src/core/__tests__/upload.test.ts',
      ],
      testPathIgnorePatterns: allBut('phone'),
    }),
  ],
};
