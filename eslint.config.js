const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier');

/** The layers of the app, lowest first: a file uses its own layer and those before it. */
const layers = ['settings', 'platform', 'i18n', 'api', 'app', 'ui', 'features', 'app/shell'];

const upwards = layers.slice(0, -1).flatMap((layer, level) =>
  layers.slice(level + 1).map((above) => ({
    target: layer === 'app' ? ['./app/*.*', './app/!(shell)/**'] : `./${layer}`,
    from: `./${above}`,
    // Servers are reached through the request wrapper, where the configuration says.
    except: layer === 'api' && above === 'app' ? ['./appio.ts', './appconf.ts'] : [],
    message: `Imports run downwards: ${[...layers].reverse().join(', ')}.`,
  })),
);

module.exports = defineConfig([
  expo,
  prettier,
  { ignores: ['dist/**', 'android/**', 'ios/**', 'node_modules/**', '.expo/**'] },
  {
    rules: {
      'import/no-duplicates': ['error', { 'prefer-inline': true }],
      'import/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', 'parent', 'sibling', 'index'],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          alphabetize: { order: 'asc', caseInsensitive: true },
          'newlines-between': 'never',
        },
      ],
    },
  },
  {
    files: layers.map((layer) => `${layer}/**`),
    ignores: ['**/*.test.*', 'ui/gallery/**'],
    rules: { 'import/no-restricted-paths': ['error', { zones: upwards }] },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
    },
  },
  {
    files: layers.map((layer) => `${layer}/**/*.{ts,tsx}`),
    ignores: ['**/*.test.*', 'ui/gallery/**'],
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-unsafe-call': 'error',
      '@typescript-eslint/no-unsafe-member-access': 'error',
      '@typescript-eslint/no-unsafe-return': 'error',
    },
  },
]);
