/**
 * The folders of `src/`, from the top layer down. A file may import from its own layer and from
 * those below.
 */
const LAYERS = [
  'indexes',
  'app',
  'navigation',
  'features',
  'auth',
  'shared',
  'ui',
  'core',
  'platform',
]
/**
 * Both alternatives stand without brackets, so this string can be joined to another pattern with
 * `|`, as two of the rules below do.
 */
const TEST_CODE = '\\.test\\.tsx?$|^src/testing/'

/**
 * Builds one rule for each layer but the top one, which has nothing above it. `slice(1)` shifts
 * the index by one, so `slice(0, index + 1)` gives exactly the layers above: for `navigation` the
 * index is 1, and the rule forbids `src/indexes/` and `src/app/`. The exception for
 * `src/ui/theme/` lets `core` and `platform` import the theme, although `ui` lies above them.
 */
const upwardImports = LAYERS.slice(1).map((layer, index) => ({
  name: `${layer}-imports-upwards`,
  severity: 'error',
  from: {path: `^src/(${layer})/`, pathNot: TEST_CODE},
  to: {path: `^src/(${LAYERS.slice(0, index + 1).join('|')})/`, pathNot: '^src/ui/theme/'},
}))

// An import breaks a rule when it matches both `from` and `to`. `$1` in a `to` pattern stands for
// what the first group in `from.path` captured, here the importing feature's folder.
// `tsPreCompilationDeps` keeps type-only imports in view, so the layer rules cover them too,
// whereas a cycle passes if one of its steps is type-only.
module.exports = {
  forbidden: [
    ...upwardImports,
    {
      name: 'no-cycles',
      severity: 'error',
      from: {},
      to: {circular: true, viaOnly: {dependencyTypesNot: ['type-only']}},
    },
    {
      name: 'no-screens-of-another-feature',
      comment: 'Open a screen by its route name. A part that two areas draw moves to shared/.',
      severity: 'error',
      from: {path: '^src/features/([^/]+)/', pathNot: TEST_CODE},
      to: {path: '^src/features/.+\\.tsx$', pathNot: '^src/features/$1/'},
    },
    {
      name: 'only-routes-import-screen-lists',
      severity: 'error',
      from: {pathNot: `^src/navigation/|${TEST_CODE}`},
      to: {path: '^src/(auth|features)/(.+/|)screens\\.ts$'},
    },
    {
      name: 'gallery-stays-out-of-the-app',
      severity: 'error',
      from: {pathNot: '^src/gallery/'},
      to: {path: '^src/gallery/'},
    },
    {
      name: 'theme-stands-alone',
      severity: 'error',
      from: {path: '^src/ui/theme/', pathNot: TEST_CODE},
      to: {path: '^src/', pathNot: '^src/ui/theme/'},
    },
    {
      name: 'no-test-code-in-the-app',
      severity: 'error',
      from: {path: '^src/', pathNot: TEST_CODE},
      to: {path: `${TEST_CODE}|^sandbox/|^e2e/`},
    },
  ],
  options: {
    doNotFollow: {path: 'node_modules'},
    tsPreCompilationDeps: true,
    tsConfig: {fileName: 'tsconfig.json'},
  },
}
