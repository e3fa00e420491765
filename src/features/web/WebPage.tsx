import { useNavigation } from '@react-navigation/native';
import { EXTERNAL_LINK } from '#/app/config/constants';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { WebView } from '#/platform/WebView';
import { LeavablePage } from '#/ui/views/LeavablePage';

export function WebPage() {
  const navigation = useNavigation();
  const uri = usePageParams(ScreenName.WEB_PAGE)?.uri;
  return (
    <LeavablePage onLeave={() => navigation.goBack()}>
      <WebView uri={uri || EXTERNAL_LINK.HOMEPAGE} />
    </LeavablePage>
  );
}
