import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withMainActivity } from 'expo/config-plugins';

const packageId = process.env.EXPO_PUBLIC_PACKAGE_ID || 'app.vellora.community';

/** The stores only accept an upload whose number is higher than that of the last one. */
const buildNumber = Number(process.env.BUILD_NUMBER || 1);
const LAST_BUILD = 2_100_000_000;
if (!Number.isInteger(buildNumber) || buildNumber < 1 || buildNumber > LAST_BUILD) {
  const given = process.env.BUILD_NUMBER;
  throw new Error(
    `BUILD_NUMBER is "${given}", but must be a whole number from 1 to ${LAST_BUILD}.`,
  );
}

const withoutSlash = (address = '') => address.replace(/\/+$/, '');
const serverRoot = withoutSlash(process.env.EXPO_PUBLIC_SERVER_ROOT);
const shortLinks = withoutSlash(process.env.EXPO_PUBLIC_SHORT_LINK_DOMAIN) || `${serverRoot}/l`;

/**
 * Links that open the app. This works only for https addresses whose servers confirm that they belong to
 * it. An iPhone opens those pages of a host that its server names in this confirmation.
 */
const sharedLinks = [`${shortLinks}/`, `${serverRoot}/activity-link`].flatMap((address) => {
  const [, host, pathPrefix] = /^https:\/\/([^/:]+)[^/]*(\/.*)$/.exec(address) ?? [];
  return host ? [{ scheme: 'https', host, pathPrefix }] : [];
});
const hosts = new Set(sharedLinks.map(({ host }) => host));

/** Without this key, phones draw maps with the pictures from `EXPO_PUBLIC_MAP_TILES`. */
const mapsKey = process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY;

const RED = '#631112';
const PHOTOS =
  'Vellora shares the photos and videos that you choose in posts, stories and messages.';
const SAVED_PHOTOS = 'Vellora adds the pictures that you save to your photos.';
const CAMERA =
  'Vellora takes photos and videos for your posts, stories and messages, and scans codes.';
const MICROPHONE = 'Vellora records your voice messages and the sound of your videos.';
const PLACE = 'Vellora shows churches and events near you, and sends your place when you share it.';
const CONTACTS = 'Vellora shows your contacts so that you can send one of them to a friend.';

const config: ExpoConfig = {
  name: 'Vellora',
  slug: 'vellora',
  version: '1.0.0',
  scheme: 'vellora',
  orientation: 'portrait',
  icon: './assets/images/icon.png',
  ios: {
    bundleIdentifier: packageId,
    buildNumber: String(buildNumber),
    supportsTablet: false,
    userInterfaceStyle: 'light',
    config: { usesNonExemptEncryption: false },
    associatedDomains: hosts.size ? [...hosts].map((host) => `applinks:${host}`) : undefined,
  },
  android: {
    package: packageId,
    versionCode: buildNumber,
    adaptiveIcon: {
      foregroundImage: './assets/images/adaptive_icon.png',
      backgroundColor: RED,
    },
    /** The settings file for push messages, which isn't part of the repository. */
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    // The app only reads contacts, and never draws above other apps.
    blockedPermissions: [
      'android.permission.WRITE_CONTACTS',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    intentFilters: sharedLinks.map((link) => ({
      action: 'VIEW',
      autoVerify: true,
      data: [link],
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/images/favicon.png' },
  /** Code that several areas share is loaded when the first of them opens, not at the start of the app. */
  experiments: { chunking: { mode: 'granular' } },
  /** The id of the app at the service that delivers push messages to iPhones. */
  extra: { eas: { projectId: process.env.PUSH_PROJECT_ID } },
  plugins: [
    '@react-native-community/datetimepicker',
    ['expo-audio', { microphonePermission: MICROPHONE, enableBackgroundPlayback: true }],
    [
      'expo-camera',
      { cameraPermission: CAMERA, microphonePermission: MICROPHONE, recordAudioAndroid: false },
    ],
    ['expo-contacts', { contactsPermission: CONTACTS }],
    'expo-dev-client',
    [
      'expo-image-picker',
      {
        photosPermission: PHOTOS,
        cameraPermission: CAMERA,
        microphonePermission: MICROPHONE,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: PLACE,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        locationFullAccuracyPermission: PLACE,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-media-library',
      { photosPermission: PHOTOS, savePhotosPermission: SAVED_PHOTOS, granularPermissions: [] },
    ],
    [
      'expo-notifications',
      {
        icon: './assets/images/notification_icon.png',
        color: RED,
        defaultChannel: 'VelloraAlert',
      },
    ],
    // The app is always in portrait, except while a video fills the screen.
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-splash-screen',
      { image: './assets/images/splash_icon.png', imageWidth: 180, backgroundColor: RED },
    ],
    // SQLite overwrites deleted data, so that it can't be read in the files any more.
    ['expo-sqlite', { customBuildFlags: '-DSQLITE_SECURE_DELETE=1' }],
    'expo-video',
    ['react-native-maps', { androidGoogleMapsApiKey: mapsKey, iosGoogleMapsApiKey: mapsKey }],
  ],
};

/** Stops the music when the app is closed. By default, Android lets it play on. */
function withMusicEndingWithApp(app: ExpoConfig): ExpoConfig {
  return withAndroidManifest(app, (settings) => {
    const { service } = AndroidConfig.Manifest.getMainApplicationOrThrow(settings.modResults);
    const player = service?.find(({ $ }) => $['android:name'].endsWith('.AudioControlsService'));
    if (!player) throw new Error('The service that plays music is missing');
    Object.assign(player.$, { 'android:stopWithTask': 'true' });
    return settings;
  });
}

/** Android mirrors apps in languages such as Arabic. The texts of this one are English in every language. */
function withLeftToRightLayout(app: ExpoConfig): ExpoConfig {
  return withAndroidManifest(app, (settings) => {
    const { $ } = AndroidConfig.Manifest.getMainApplicationOrThrow(settings.modResults);
    // Without "replace", the build fails if the manifest of a library says the opposite.
    Object.assign($, { 'android:supportsRtl': 'false', 'tools:replace': 'android:supportsRtl' });
    return settings;
  });
}

/** Leaves out the intent of the first start when the activity is created again. */
const AT_CREATION = `
    val history = android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY
    if (savedInstanceState != null || (intent.flags and history) != 0) intent = android.content.Intent()
`;
const LATER = `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * Opens each link and each push message once. When Android has ended the app in the background, it starts
 * it again with the link or the message that had opened it at first, even if another one is tapped now.
 */
function withFreshIntents(app: ExpoConfig): ExpoConfig {
  return withMainActivity(app, (settings) => {
    const { modResults } = settings;
    const [start, end] = ['\n    super.onCreate(', /\}\s*$/];
    if (!modResults.contents.includes(start))
      throw new Error('The start of the activity has changed');
    modResults.contents = modResults.contents
      .replace(start, `${AT_CREATION.trimEnd()}${start}`)
      .replace(end, `${LATER}}\n`);
    return settings;
  });
}

export default withFreshIntents(withLeftToRightLayout(withMusicEndingWithApp(config)));
