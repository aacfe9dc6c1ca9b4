/**
 * Holds the lint rules that keep the layers of src/ apart, next to Expo's own. The allowed import
 * paths are worked out when the config loads: the feature names are joined into one regex
 * alternation, and the screen modules are read out of the text of Screens.ts, so a screen listed
 * there is covered without a change here. The helper below turns each layer's patterns into a
 * config entry, and the exported list puts general entries before the exceptions to them.
 */
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const expoConfig = require('eslint-config-expo/flat');

/** The features, each a folder of src/. */
const features =
  'start|location|auth|home|catalogue|product|cart|checkout|orders|account|market|edition';

/** The modules of the screens, below src/. */
const screens = readFileSync(join(module.path, 'src/navigation/Screens.ts'), 'utf8')
  .match(/(?<=\.\.\/)[\w/]+(?=')/g)
  .join('|');

/**
 * Matches a relative import that climbs at least one folder and then enters one of the given ones:
 * from('navigation') catches '../../navigation/Screens', but not './navigation/x' or a package of
 * that name.
 */
const from = (folders) => `^(\\.\\./)+(${folders})/`;

const onlyInPlatform = [
  'expo-audio',
  'expo-camera',
  'expo-video',
  'react-native-mmkv',
  'expo-secure-store',
  'expo-clipboard',
  'expo-contacts',
  'expo-crypto',
  'expo-device',
  'expo-font',
  'expo-intent-launcher',
  'expo-linking',
  'expo-location',
  'react-native-image-crop-picker',
  'react-native-maps',
  'pigeon-maps',
  'react-native-webview',
  'react-native-pdf',
  'react-native-blob-util',
  'expo-sharing',
  'expo-tracking-transparency',
  'tabby-react-native-sdk',
  '@react-native-firebase/*',
  '@react-native-google-signin/google-signin',
  'react-native-fbsdk-next',
  'react-native-otp-verify',
  'expo-apple-authentication',
];

const natives = {
  group: onlyInPlatform,
  message: 'Native libraries are imported in src/platform.',
};

/**
 * Other names from react-native, such as View, stay free to import.
 */
const texts = {
  name: 'react-native',
  importNames: ['Text', 'TextInput'],
  message: 'Use components/Text and components/TextInput: they hold the font scaling rule.',
};

/** Where the customer is served, and who is signed in, change in many places at once. */
const ownedValues =
  'BranchId|EmirateId|RegionId|ClientToken|Country|CountryObj|SelectedAddress|NewAddressData';

/**
 * A later entry that sets the same rule for a file replaces the earlier options instead of adding
 * to them. That is why each call repeats the ban on native libraries and plain texts: without it,
 * files in src/core would lose both.
 */
const imports = (files, ...patterns) => ({
  files,
  rules: {
    '@typescript-eslint/no-restricted-imports': [
      'error',
      { paths: [texts], patterns: [natives, ...patterns] },
    ],
  },
});

// Order matters, as the last matching entry wins: the general src entry comes first, the layers
// next, and the entry that switches the import rule off for src/platform and the two text
// components after them. Moved up, it would be overruled.
module.exports = [
  { ignores: ['**/dist', 'android', 'ios', 'node_modules', 'bench/empty-app', '**/.expo'] },
  ...expoConfig,
  {
    rules: {
      'no-console': ['error', { allow: ['warn', 'error'] }],
      'react/display-name': 'off',
      // A table and the type of its values share a name.
      '@typescript-eslint/no-redeclare': 'off',
      'import/no-named-as-default-member': 'off',
      'no-restricted-properties': [
        'error',
        { property: 'toSorted', message: 'The engine of phones lacks it: sort a copy.' },
      ],
    },
  },
  imports(['src/**/*.{ts,tsx}']),
  imports(['src/core/**/*.{ts,tsx}'], {
    regex: from(`components|navigation|${features}`),
    allowTypeImports: true,
    message: 'core knows only types of what is built on it.',
  }),
  imports(['src/components/**/*.{ts,tsx}'], {
    regex: from(`navigation|${features}`),
    allowTypeImports: true,
    message: 'The kit knows only types of the features.',
  }),
  imports(
    [`src/{${features.replaceAll('|', ',')}}/**/*.{ts,tsx}`],
    { regex: from('navigation'), message: 'Screens open routes by name.' },
    {
      regex: `^(\\.\\./)+(${screens})$`,
      message: 'Open the route instead.',
    },
  ),
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: [
      'src/location/servedPlace.ts',
      'src/auth/session.ts',
      'src/core/section.ts',
      'src/catalogue/departmentKinds.ts',
      '**/*.test.*',
    ],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: `MemberExpression[property.name=/^(changeURL|set(${ownedValues}))$/]`,
          message: 'Only location/servedPlace, auth/session and core/section change this.',
        },
        {
          selector: 'CallExpression[callee.object.name="ApiClient"] > TemplateLiteral',
          message: 'What comes into a path goes through core/requests/path.',
        },
        {
          selector: 'MemberExpression[object.name="AppConstants"][property.name=/DepartmentId$/]',
          message: 'catalogue/departmentKinds tells which kind of department it is.',
        },
      ],
    },
  },
  {
    files: [
      'src/platform/**/*.{ts,tsx}',
      'src/components/Text.tsx',
      'src/components/TextInput.tsx',
    ],
    rules: { '@typescript-eslint/no-restricted-imports': 'off' },
  },
  {
    files: ['server/**/*.ts', 'scripts/**', 'bench/**', 'e2e/**', '*.js'],
    rules: { 'no-console': 'off' },
  },
  // A fixture that needs no other still has to say so.
  { files: ['e2e/**'], rules: { 'no-empty-pattern': 'off' } },
  // The pictures are made with packages of their own.
  { files: ['scripts/pictures/**'], rules: { 'import/no-unresolved': 'off' } },
];
