import { WebView } from 'react-native-webview';

export interface WebPageProps {
  address: string;
  /** What screen readers call it. */
  title: string;
  /** Called when the page can't be loaded. */
  onFailure: () => void;
}

/** Shows the web page at an address and fills its place. */
export function WebPage({ address, title, onFailure }: WebPageProps) {
  return (
    <WebView
      source={{ uri: address }}
      originWhitelist={['http://*', 'https://*']}
      aria-label={title}
      onError={onFailure}
      onHttpError={onFailure}
    />
  );
}
