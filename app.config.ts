import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest } from 'expo/config-plugins';

const packageId = process.env.EXPO_PUBLIC_PACKAGE_ID ?? 'app.vellora.community';

/** Shared links open the app where their servers have names of their own, and vouch for the app. */
const sharedLinks = [
  { address: process.env.EXPO_PUBLIC_SHORT_LINK_DOMAIN, pathPrefix: '/' },
  { address: process.env.EXPO_PUBLIC_SERVER_ROOT, pathPrefix: '/activity-link' },
].flatMap(({ address, pathPrefix }) => {
  const host = address?.match(/^https:\/\/([^/:]+)/)?.[1];
  return host ? [{ scheme: 'https', host, pathPrefix }] : [];
});

/** Phones without one draw maps of the app's own pictures. */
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
    supportsTablet: false,
    userInterfaceStyle: 'light',
    config: { usesNonExemptEncryption: false },
    associatedDomains: sharedLinks.length
      ? sharedLinks.map(({ host }) => `applinks:${host}`)
      : undefined,
  },
  android: {
    package: packageId,
    adaptiveIcon: {
      foregroundImage: './assets/images/adaptive_icon.png',
      backgroundColor: RED,
    },
    /** The push service's settings file of this app, which isn't part of the sources. */
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    // They are only read.
    blockedPermissions: ['android.permission.WRITE_CONTACTS'],
    intentFilters: sharedLinks.map((link) => ({
      action: 'VIEW',
      autoVerify: true,
      data: [link],
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/images/favicon.png' },
  /** What several areas share comes with the first of them that opens, not at the start. */
  experiments: { chunking: { mode: 'granular' } },
  /** The relay that hands push messages to iPhones knows the app by this id. */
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
    // Videos turn the screen while they fill it.
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-splash-screen',
      { image: './assets/images/splash_icon.png', imageWidth: 200, backgroundColor: RED },
    ],
    // What is deleted, from the store of texts too, can't be read in the files any more.
    ['expo-sqlite', { customBuildFlags: '-DSQLITE_SECURE_DELETE=1' }],
    'expo-video',
    ['react-native-maps', { androidGoogleMapsApiKey: mapsKey, iosGoogleMapsApiKey: mapsKey }],
  ],
};

/** Ends the music together with the app; the system would let it play on. */
function withMusicEndingWithApp(app: ExpoConfig): ExpoConfig {
  return withAndroidManifest(app, (settings) => {
    const { service } = AndroidConfig.Manifest.getMainApplicationOrThrow(settings.modResults);
    const player = service?.find(({ $ }) => $['android:name'].endsWith('.AudioControlsService'));
    if (!player) throw new Error('The service that plays music is missing');
    Object.assign(player.$, { 'android:stopWithTask': 'true' });
    return settings;
  });
}

export default withMusicEndingWithApp(config);
