import { WebView } from 'react-native-webview';

interface WebPageProps {
  address: string;
  /** What screen readers call it. */
  title: string;
  /** Called when the page doesn't come. */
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
