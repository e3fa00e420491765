/** A browser frames only pages that allow it, as the app's own do. */
export function WebView({ uri }: { uri: string }) {
  return <iframe src={uri} title="Pairlo" style={{ flex: 1, border: 0 }} />;
}
