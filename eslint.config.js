const expo = require('eslint-config-expo/flat');
const { readdirSync } = require('node:fs');

const typescript = expo.find(({ plugins }) => plugins?.['@typescript-eslint']);

/**
 * The folders of the app, those of the device's functions, and those of the widgets. Each may import only from
 * those before it.
 */
const LAYERS = ['platform', 'core', 'components', 'navigation', 'shared', 'screens'];
const FUNCTIONS = ['system', 'storage', 'screen', 'files', 'media', 'picking', 'views'];
// prettier-ignore
const WIDGETS = [
  'theme', 'picture', 'press', 'text', 'status', 'keyboard', 'overlay', 'page', 'list', 'media', 'form',
];
const after = (names, folder) =>
  names.flatMap((target, index) =>
    names
      .slice(index + 1)
      .map((from) => ({ target: `./${folder}/${target}`, from: `./${folder}/${from}` })),
  );
const areas = readdirSync('src/screens').map((area) => ({
  target: `./src/screens/${area}`,
  from: './src/screens',
  except: [`./${area}`],
  message: 'An area opens the screens of others, and loads their data with `callArea`.',
}));
const zones = [
  ...after(LAYERS, 'src'),
  ...after(FUNCTIONS, 'src/platform'),
  ...after(WIDGETS, 'src/components'),
  ...areas,
];

module.exports = [
  { ignores: ['dist/', '.expo/', 'android/', 'ios/', 'e2e/results/'] },
  ...expo,
  { ...typescript, files: ['**/*.mts'] },
  {
    files: ['**/*.{ts,tsx,mts}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      // Allows an interface that only gives a name to an inferred type.
      '@typescript-eslint/no-empty-object-type': [
        'error',
        { allowInterfaces: 'with-single-extends' },
      ],
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
      // TypeScript already checks the imports.
      'import/namespace': 'off',
      'import/named': 'off',
      'import/no-unresolved': 'off',
    },
  },
  {
    rules: {
      // Packages first, then our own files, and each group in alphabetical order.
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', 'parent', 'sibling'],
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
      'react/no-unescaped-entities': 'off',
      // These rules are for the React Compiler, which the app doesn't use.
      'react-hooks/immutability': 'off',
      'react-hooks/preserve-manual-memoization': 'off',
      'react-hooks/refs': 'off',
      'react-hooks/set-state-in-effect': 'off',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['**/__tests__/**'],
    rules: { 'import/no-restricted-paths': ['error', { zones }] },
  },
  // These files list the screens.
  {
    files: ['src/navigation/{landings,areas,areaFunctions,BottomTabNavigation}.{ts,tsx}'],
    rules: { 'import/no-restricted-paths': 'off' },
  },
  // Only code that the bundler handles must write `process.env.NAME` in full.
  { files: ['scripts/**', 'server/**'], rules: { 'expo/no-env-var-destructuring': 'off' } },
  // Playwright needs an empty pattern in fixtures that use no other fixture.
  { files: ['e2e/**'], rules: { 'no-empty-pattern': 'off' } },
];
