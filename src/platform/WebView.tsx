import { WebView as PhoneWebView } from 'react-native-webview';

/** Another site's page within the app. Its links and films stay inside. */
export function WebView({ uri }: { uri: string }) {
  return (
    <PhoneWebView
      source={{ uri }}
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback
      style={{ flex: 1, backgroundColor: 'transparent' }}
    />
  );
}
