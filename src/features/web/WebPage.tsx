/*
 * Shows a web address inside the app, or an error page when the server can't be reached. The check
 * runs beside the loading WebView; if it fails, the error page takes over, and asking to load
 * again sets `isMissing` to false, which mounts a new WebView and starts the check again.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { EXTERNAL_LINK } from '#/app/config/constants';
import { ErrorFallbackOrganizer } from '#/app/errors/ErrorFallbackOrganizer';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { isServerThere } from '#/platform/connection';
import { WebView } from '#/platform/WebView';
import { LeavablePage } from '#/ui/views/LeavablePage';

export function WebPage() {
  const navigation = useNavigation();
  // The page can be opened with no params at all, hence the optional access.
  const uri = usePageParams(ScreenName.WEB_PAGE)?.uri;
  const [isMissing, setIsMissing] = useState(false);
  useEffect(() => {
    // A browser's frame stays empty then, and doesn't tell.
    if (!isMissing) isServerThere().then((isThere) => setIsMissing(!isThere));
  }, [isMissing]);

  return (
    <LeavablePage onLeave={() => navigation.goBack()}>
      {isMissing ? (
        <ErrorFallbackOrganizer onLoadAgain={() => setIsMissing(false)} pauseBeforeLoading={0} />
      ) : (
        <WebView uri={uri || EXTERNAL_LINK.HOMEPAGE} />
      )}
    </LeavablePage>
  );
}
