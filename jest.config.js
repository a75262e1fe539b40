/**
 * The settings for one platform. Jest can't load modules with `import()`, so these calls are transformed.
 */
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
    // The packages that read HTML exist only as ES modules, so they have to be transformed too.
    transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
      pattern.replace('(?!(', '(?!(htmlparser2|dom[a-z-]+/|entities|'),
    ),
    setupFiles: ['<rootDir>/src/platform/__tests__/nativeFakes.ts'],
    // Jest can't load the files that react-redux has for React Native, so it gets those for Node.
    moduleNameMapper: { '^react-redux$': require.resolve('react-redux') },
    ...options,
  };
}

const tests = '<rootDir>/src/**/__tests__/**/*';
/** Tests of code that differs between the platforms. */
const differing = [
  '<rootDir>/src/platform/__tests__/*.test.ts?(x)',
  '<rootDir>/src/core/__tests__/upload.test.ts',
];
const without = (ending) => ['/node_modules/', `\\.${ending}\\.test\\.tsx?$`];

/**
 * Most tests run once, as on Android. Tests of components (`.test.tsx`) and files that end with
 * `.phone.test.ts` also run as on iOS, and those of `src/platform` also as in a browser. Files that end with
 * `.browser.test.ts` run only there.
 */
module.exports = {
  // Long enough for a slow machine, so that only a test that hangs fails.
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
      // The address of the app in development. The local server refuses pages from other addresses.
      testEnvironmentOptions: { url: 'http://localhost:8081' },
      testMatch: differing,
      testPathIgnorePatterns: without('phone'),
    }),
  ],
};
