/*
 * Shows the couple code, a thread picture for the state of the connection, and the actions that
 * fit that state. The couple's status picks an entry from STATES, which supplies the picture, the
 * bottom button's title and the page it opens. Two states add something of their own: a note once
 * the partner has left, and a row for restoring a couple before connecting.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import { ScreenName } from '#/app/routes/routeNames';
import { useCouple } from '#/app/session/useCouple';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { TextButton } from '#/ui/buttons/TextButton';
import { IMAGES } from '#/ui/pictures/couple';
import { SettingListItem } from '#/ui/rows/SettingListItem';
import { Picture } from '#/ui/views/Picture';
import { CoupleCodeRow } from './CoupleCodeRow';
import { CoupleTabPage } from './CoupleTabPage';
import { LeftPartnerNote } from './LeftPartnerNote';

/** How things stand between the two: the thread below the code, and the one way on. */
const STATES = {
  BEFORE_CONNECT: {
    thread: IMAGES.THREAD_LOOSE,
    title: 'couple.connectCouple',
    page: ScreenName.COUPLE_CONNECT_PAGE,
  },
  CONNECTED: {
    thread: IMAGES.THREAD_TIED,
    title: 'couple.coupleDisconnectTitle',
    page: ScreenName.COUPLE_DISCONNECT_PAGE,
  },
  PARTNER_LEFT: {
    thread: IMAGES.THREAD_TORN,
    title: 'settings.optOut',
    page: ScreenName.WITHDRAWAL_PAGE,
  },
} as const;

/**
 * Reads no couple data itself, so the header can appear while the component inside is still
 * loading.
 */
export function CoupleConnectionInfoPage() {
  const { t } = useTranslation();
  return (
    <CoupleTabPage title={t('settings.coupleConnection')}>
      <CoupleConnectionOrganizer />
    </CoupleTabPage>
  );
}

/**
 * Kept as a child of CoupleTabPage because the couple is read here; if that read suspends, the
 * boundary inside CoupleTabPage catches it.
 */
function CoupleConnectionOrganizer() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { uniqueCode, status } = useFragment<CoupleInfoFragment$key>(
    coupleInfoFragment,
    useCouple(),
  );
  // Each status the server can send needs an entry in STATES, or this destructuring throws.
  // PARTNER_LEFT, for example, gives the torn thread and a button titled with settings.optOut that
  // opens the withdrawal page. The title is a translation key until t turns it into text at
  // render.
  const { thread, title, page } = STATES[status];

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <CoupleCodeRow code={uniqueCode} missing="-" />
      <Picture source={thread} style={styles.thread} />
      {status === 'PARTNER_LEFT' && <LeftPartnerNote marginTop={12} />}
      {status === 'BEFORE_CONNECT' && (
        <SettingListItem
          title={t('sp0705.restoreCoupleTitle')}
          onPress={() => navigation.navigate(ScreenName.COUPLE_RESTORE_PAGE)}
        />
      )}
      <View style={styles.rest} />
      <TextButton
        title={t(title)}
        textVariant="body1Regular"
        onPress={() => navigation.navigate(page)}
      />
    </ScrollView>
  );
}

/**
 * The page grows to fill the screen and rest takes up the spare height, which pushes the button to
 * the bottom. On a short screen rest shrinks to its minimum of 24 and the content scrolls.
 */
const styles = {
  page: { flexGrow: 1, paddingTop: 4, paddingBottom: 24 },
  thread: { alignSelf: 'center', width: 230, height: 24, marginVertical: 4 },
  rest: { flexGrow: 1, minHeight: 24 },
} as const;
