import { bundlerHost, pageSettings } from '@/platform/system/host';

interface Settings {
  /** The API server, ending in "/". */
  serverRoot: string;
  /** The chat server, on another port of the same host, without a "/" at its end. */
  socketRoot: string;
  /** The places and geocoding service, ending in "/". */
  placesRoot: string;
  placesKey: string;
  /** The website with a map that opens for a place, ending in "/". */
  mapSite: string;
  /** The address of the map's pictures, which contains {z}, {x} and {y}, and the text about their source. */
  mapTiles: string;
  mapCredit: string;
  /** Sent with every request, to identify the app. */
  appToken: string;
  /** The service that shortens links. If it is "", long links are shared. */
  shortLinkService: string;
  shortLinkDomain: string;
  /** The app's id on phones and in the stores. */
  packageId: string;
  /** The address that Android phones open if this version is too old. */
  storeListing: string;
  /** "live" for the published app. Other builds have a coloured mark on each page. */
  buildType: string;
  /** True in development, and for pages of the local server. The browser's console then offers tools. */
  local: boolean;
}

/** The addresses in the environment can be written with or without a "/" at their end. */
const folder = (address: string) => address.replace(/\/*$/, '/');

const packageId = process.env.EXPO_PUBLIC_PACKAGE_ID || 'app.vellora.community';
const host = bundlerHost();
const port = process.env.EXPO_PUBLIC_SERVER_PORT || '4600';
const socketPort = process.env.EXPO_PUBLIC_SOCKET_PORT || '4543';
const serverRoot = folder(process.env.EXPO_PUBLIC_SERVER_ROOT || `http://${host}:${port}`);
const socketRoot =
  process.env.EXPO_PUBLIC_SOCKET_ROOT ||
  serverRoot.replace(/^(https?:\/\/[^/:]+).*/, `$1:${socketPort}`);

/**
 * The addresses and keys of the servers. A build takes them from its environment. Pages of the local server
 * contain their own, so that the same build works with every port.
 */
export const settings: Settings = {
  serverRoot,
  socketRoot: socketRoot.replace(/\/+$/, ''),
  placesRoot: folder(process.env.EXPO_PUBLIC_PLACES_ROOT || serverRoot),
  placesKey: process.env.EXPO_PUBLIC_PLACES_KEY || 'local-places-key',
  mapSite: folder(process.env.EXPO_PUBLIC_MAP_SITE || serverRoot),
  mapTiles: process.env.EXPO_PUBLIC_MAP_TILES || `${serverRoot}tiles/{z}/{x}/{y}.png`,
  mapCredit: process.env.EXPO_PUBLIC_MAP_CREDIT || '',
  appToken: process.env.EXPO_PUBLIC_APP_TOKEN || '10ca1000000000000000000000000000',
  // Here, "" isn't a missing value.
  shortLinkService: process.env.EXPO_PUBLIC_SHORT_LINK_SERVICE ?? `${serverRoot}shortLinks`,
  shortLinkDomain: process.env.EXPO_PUBLIC_SHORT_LINK_DOMAIN || `${serverRoot}l`,
  packageId,
  storeListing: process.env.EXPO_PUBLIC_STORE_LISTING || `market://details?id=${packageId}`,
  buildType: process.env.EXPO_PUBLIC_BUILD_TYPE || 'live',
  local: process.env.NODE_ENV === 'development',
  ...pageSettings<Settings>(),
};
