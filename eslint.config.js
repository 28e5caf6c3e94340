const { readdirSync } = require('node:fs');
const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier');
const { globalThis: globals, Intl: formats, ...methods } = require('./phone/engine');

/** The layers of the app, lowest first: a file uses its own layer and those before it. */
const layers = ['settings', 'platform', 'i18n', 'api', 'app', 'ui', 'features', 'app/shell'];

const upwards = layers.slice(0, -1).flatMap((layer, level) =>
  layers.slice(level + 1).map((above) => ({
    target: layer === 'app' ? ['./app/*.*', './app/!(shell)/**'] : `./${layer}`,
    from: `./${above}`,
    message: `Imports run downwards: ${[...layers].reverse().join(', ')}.`,
  })),
);

/** A feature's own files leave the others alone, but for the home, which shows cards of theirs. */
const sideways = readdirSync('./features')
  .filter((feature) => feature !== 'home')
  .map((feature) => ({
    target: `./features/${feature}`,
    from: './features',
    except: [`./${feature}`],
    message: 'What two features draw stands in ui, what two know in app.',
  }));

/** `platform` has them for phones and the browser alike, and every dialog its window from the kit. */
const native = {
  paths: [
    {
      name: 'react-native',
      importNames: ['Alert', 'Linking', 'Modal'],
      message: 'See platform/alert, platform/browser and ui/DialogWindow.',
    },
  ],
  patterns: [
    {
      regex: '^@?(expo|react-native|stripe)[-/](?!linear-gradient|safe-area-context|status-bar|svg)',
      message: 'Only platform touches a native module.',
    },
  ],
};

const message = "Phones' engines and older browsers lack it.";
const lacking = {
  'no-restricted-globals': ['error', ...globals.map((name) => ({ name, message }))],
  'no-restricted-properties': [
    'error',
    ...formats.map((property) => ({ object: 'Intl', property, message })),
    ...[...new Set(Object.values(methods).flat())].map((property) => ({ property, message })),
  ],
};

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
    rules: { 'import/no-restricted-paths': ['error', { zones: upwards }], ...lacking },
  },
  {
    files: layers.filter((layer) => layer !== 'platform').map((layer) => `${layer}/**`),
    ignores: ['**/*.test.*', 'ui/gallery/**', 'ui/DialogWindow.tsx'],
    rules: { 'no-restricted-imports': ['error', native] },
  },
  {
    files: ['features/**'],
    // These say which screens a stack has, also those of other features.
    ignores: ['**/*.test.*', 'features/*/index.tsx', 'features/*/*Routes.ts'],
    rules: { 'import/no-restricted-paths': ['error', { zones: [...upwards, ...sideways] }] },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      // The compiler knows what a library exports, also where this rule misreads it.
      'import/namespace': 'off',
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
      '@typescript-eslint/no-unsafe-argument': 'error',
      '@typescript-eslint/no-unsafe-assignment': 'error',
      '@typescript-eslint/no-unsafe-call': 'error',
      '@typescript-eslint/no-unsafe-member-access': 'error',
      '@typescript-eslint/no-unsafe-return': 'error',
      'no-restricted-syntax': [
        'error',
        {
          // Two servers refuse by their status code alone.
          selector:
            'ExpressionStatement > AwaitExpression > CallExpression[callee.object.object.name="tavroRailsApi"]:not([callee.object.property.name=/^(deviseToknes|familyDoctor)$/])',
          message: 'A refusal comes with status 200: hand the reply to app/reply.ts.',
        },
      ],
    },
  },
]);
