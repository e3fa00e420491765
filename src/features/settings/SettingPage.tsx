import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { analyticsHub } from '../../app/analytics/analyticsHub';
import { Airbridge } from '../../app/analytics/clients';
import { AirbridgeStandardEventKey } from '../../app/analytics/eventNames';
import { explainFailure } from '../../app/errors/explainFailure';
import { ScreenName } from '../../app/routes/routeNames';
import { push } from '../../app/routes/stackActions';
import { useGlobalStore } from '../../app/session/useGlobalStore';
import { useLogout } from '../../app/session/useLogout';
import { Alert } from '../../platform/alert';
import { SubHeader } from '../../ui/headers/SubHeader';
import { LoadingView } from '../../ui/loading/LoadingView';
import { ICONS } from '../../ui/pictures/icons';
import { LOGOTYPES } from '../../ui/pictures/logotypes';
import { SettingList } from '../../ui/rows/SettingList';
import { BackgroundImageView } from '../../ui/views/BackgroundImageView';

export function SettingPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const [logout, isLoggingOut] = useLogout();

  const signOut = () => {
    const event = { key: AirbridgeStandardEventKey.USER_SIGNOUT };
    analyticsHub.track({ event, clients: [Airbridge] });
    logout().catch(explainFailure());
  };
  const askToSignOut = () =>
    Alert.alert(
      t('logout.logoutTitle'),
      t('logout.logoutMessage'),
      [
        { text: t('common.cancel'), style: 'cancel' },
        { text: t('logout.title'), onPress: signOut },
      ],
      { cancelable: true },
    );

  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader
        title={LOGOTYPES.SETTING}
        leftIcon={ICONS.BACK}
        onPressLeft={() => navigation.goBack()}
      />
      <SettingList
        coupleLocale={coupleLocale}
        items={[
          { type: 'section', title: t('settings.personal') },
          {
            title: t('settings.coupleConnection'),
            onPress: () => navigation.dispatch(push(ScreenName.COUPLE_CONNECTION_INFO_PAGE)),
          },
          { title: t('logout.title'), onPress: askToSignOut },
        ]}
      />
      <LoadingView visible={isLoggingOut} />
    </BackgroundImageView>
  );
}
