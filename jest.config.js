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

const tests = '<rootDir>/src/**/__tests__/**/*';
/** What stands in another form on each platform. */
const differing = [
  '<rootDir>/src/platform/__tests__/*.test.ts?(x)',
  '<rootDir>/src/core/__tests__/upload.test.ts',
];
const without = (ending) => ['/node_modules/', `\\.${ending}\\.test\\.tsx?$`];

/**
 * Rules know no device: their tests run once, as on Android. What is drawn, in `.test.tsx`, and what ends
 * in `.phone.test.ts` runs as on iOS too, and the modules of the platform also as in a browser.
 */
module.exports = {
  // It catches what hangs, and not what takes its time on a busy machine.
  testTimeout: 60_000,
  projects: [
    platform('android', {
      testMatch: [`${tests}.test.ts?(x)`],
      testPathIgnorePatterns: without('browser'),
    }),
    platform('ios', {
      testMatch: [...differing, `${tests}.test.tsx`, `${tests}.phone.test.ts`],
      testPathIgnorePatterns: without('browser'),
    }),
    platform('web', {
      // Where the bundler serves the app; the local server answers no foreign page.
      testEnvironmentOptions: { url: 'http://localhost:8081' },
      testMatch: differing,
      testPathIgnorePatterns: without('phone'),
    }),
  ],
};
