/*
 * Shows the photos whose ids are in the params, one at a time, with a menu for the current one.
 * The params hold the list and `index` points into it. Swipes and arrow keys move the index, while
 * a deletion writes the shorter list back with `setParams`, so there is no second copy to keep in
 * step. When the last photo is deleted, the page leaves.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { EventKey } from '#/app/analytics/eventNames';
import { trackExperiment } from '#/app/analytics/track';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { KinlogDeleteSpriteSheet } from '#/features/calendar/frame/KinlogDeleteSpriteSheet';
import { onKey } from '#/platform/keys';
import { SubHeader } from '#/ui/headers/SubHeader';
import { useOnce } from '#/ui/hooks/useOnce';
import { CardPager } from '#/ui/pager/CardPager';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { KinlogPhotoViewer } from './KinlogPhotoViewer';
import { usePhotoActions } from './usePhotoActions';

/** A day's photos, large, on the page that they were pressed on. */
export function KinlogPhotoViewerPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { photoKinlogIds, analyticsData } = usePageParams(ScreenName.KINLOG_PHOTO_VIEWER_PAGE);
  const [index, setIndex] = useState(0);
  // Undefined if the list is empty, which is why the menu button tests it first.
  const current = photoKinlogIds[index];
  // Counts one opening of the page, not each photo that is turned to.
  useEffect(() => trackExperiment(EventKey.KINLOG_PHOTO_DETAIL_POPUP_PAGEVIEW), []);

  // The key listener is registered once, yet has to see the index of the latest render. An effect
  // event gives it that.
  const onPressKey = useEffectEvent((key: string) => {
    // Any other key adds 0 and changes nothing. Of three photos, ArrowRight at index 2 gives 3 and
    // ArrowLeft at index 0 gives -1. Neither has an id, so the ends hold without a range check.
    const next = index + ({ ArrowLeft: -1, ArrowRight: 1 }[key] ?? 0);
    // The page stays mounted while another lies on top, for instance when a photo is being
    // replaced. Keys pressed there must not turn the photos below.
    if (navigation.isFocused() && photoKinlogIds[next]) setIndex(next);
  });
  // What `onKey` returns is passed on as the cleanup of the effect.
  useEffect(() => onKey((key) => onPressKey(key)), []);

  // The header button and the deletion of the last photo share this one function, so that
  // `useOnce` covers both together.
  const leave = useOnce(() => navigation.goBack());
  const { showMenu, isDeleting } = usePhotoActions({
    analyticsData,
    onDeleted(id) {
      // The index goes back to 0 because the old one may lie past the end: after deleting at index
      // 2 of three photos, only 0 and 1 are left.
      const left = photoKinlogIds.filter((one) => one !== id);
      setIndex(0);
      // With photos left, the new params redraw the page. With none it leaves, but only while
      // focused, as `goBack` could otherwise close a page that was opened meanwhile.
      if (left.length) navigation.setParams({ photoKinlogIds: left });
      else if (navigation.isFocused()) leave();
    },
  });
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <SubHeader
        title={LOGOTYPES.KINLOG}
        leftIcon={ICONS.MORE}
        leftLabel={t('common.edit')}
        onPressLeft={() => current && showMenu(current)}
        rightIcon={ICONS.LEAVE}
        onPressRight={leave}
        style={styles.header}
      />
      <View style={styles.photos}>
        <CardPager
          // Those that are left begin anew.
          key={photoKinlogIds.length}
          items={photoKinlogIds}
          index={index}
          getKey={(id) => id}
          firstAt="left"
          onTurn={setIndex}
          renderCard={(id) => (
            <SuspenseOrganizer fallback={null}>
              <KinlogPhotoViewer photoKinlogId={id} />
            </SuspenseOrganizer>
          )}
        />
        {isDeleting && <KinlogDeleteSpriteSheet />}
      </View>
    </SafeAreaView>
  );
}

const styles = {
  page: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  // A photo that has been enlarged goes below it.
  header: { zIndex: 11 },
  photos: { flex: 1, zIndex: 10 },
} as const;
