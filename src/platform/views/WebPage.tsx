import { WebView } from 'react-native-webview';

export interface WebPageProps {
  address: string;
  /** The name of the page for screen readers. */
  title: string;
  /** Called when the page can't be loaded, or when the phone has emptied it to save memory. */
  onFailure: () => void;
}

/** Shows a web page. It fills the space of its parent. */
export function WebPage({ address, title, onFailure }: WebPageProps) {
  return (
    <WebView
      source={{ uri: address }}
      originWhitelist={['http://*', 'https://*']}
      aria-label={title}
      onError={onFailure}
      onHttpError={onFailure}
      onContentProcessDidTerminate={onFailure}
      onRenderProcessGone={onFailure}
    />
  );
}
