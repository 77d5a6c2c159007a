/**
 * Builds one flat lint configuration, in which a later entry overrides an earlier one for files
 * that both match. Expo's preset therefore comes first, so that the entries after it can switch
 * off its rules or add stricter ones by folder.
 */
const {defineConfig} = require('eslint/config')
const expo = require('eslint-config-expo/flat')

const taskHooksRule = require('./scripts/eslint/taskHooks')

/**
 * Our own rule is built on the hooks rule of the plugin that Expo's preset registers. If no entry
 * of the preset had that plugin, this line would throw while the configuration loads.
 */
const reactHooks = expo.find(config => config.plugins?.['react-hooks']).plugins['react-hooks']

module.exports = defineConfig([
  {ignores: ['dist', 'dist-*', 'android', '.expo', '.cache', 'test-results', 'playwright-report']},
  expo,
  {
    rules: {
      // The type check and dependency-cruiser find wrong imports much faster.
      'import/no-unresolved': 'off',
      'import/namespace': 'off',
      'import/export': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'react/no-unescaped-entities': 'off',
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
    },
  },
  {
    files: ['src/**'],
    plugins: {nuvexa: {rules: {'task-hooks': taskHooksRule(reactHooks.rules['rules-of-hooks'])}}},
    rules: {'nuvexa/task-hooks': 'error'},
  },
  {
    files: ['src/**'],
    ignores: ['src/platform/**', 'src/testing/**', '**/*.web.*', '**/*.test.*'],
    rules: {
      'no-console': 'error',
      'no-restricted-globals': ['error', 'window', 'document', 'localStorage', 'location'],
    },
  },
  {
    files: ['*.js', 'scripts/**/*.js', '.*.js'],
    languageOptions: {globals: {__dirname: 'readonly', Buffer: 'readonly'}},
  },
])
