/*
 * Shows the couple's start date, their pairlo time and the two profiles. One couple reference from
 * useCouple feeds both fragments here and is passed on to Profiles, which reads its own. Pressing
 * the start date opens its edit page, while pressing the time opens an explanation held in local
 * state.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { CouplePairloTimeFragment$key } from '#/__generated__/CouplePairloTimeFragment.graphql';
import { ScreenName } from '#/app/routes/routeNames';
import { useCouple } from '#/app/session/useCouple';
import { PairloTimeModal } from '#/features/pairloTime/PairloTimeModal';
import { toLocalText } from '#/features/pairloTime/timeOfDay';
import { coupleInfoFragment, couplePairloTimeFragment } from '#/operations/couple/Couple';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { SettingList } from '#/ui/rows/SettingList';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { CoupleTabPage } from './CoupleTabPage';
import { Profiles } from './Profiles';
import { writeDay } from './writeDay';

export function CoupleInfoPage() {
  return (
    <CoupleTabPage title={LOGOTYPES.COUPLE}>
      <CoupleInfoOrganizer />
    </CoupleTabPage>
  );
}

/**
 * Sits inside CoupleTabPage so that loading the couple suspends below the header and not around
 * it.
 */
function CoupleInfoOrganizer() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { colors } = usePairloTheme().theme.main;
  const couple = useCouple();
  const { startDate, locale } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  // The time is shown in the couple's locale, so the row falls back to '-' when either the time or
  // the locale is missing.
  const { pairloTime } = useFragment<CouplePairloTimeFragment$key>(
    couplePairloTimeFragment,
    couple,
  );
  // Belongs to the explanation modal alone; the pairlo time cannot be changed from here.
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <SettingList
        items={[
          {
            type: 'icon',
            title: t('sp0801.dDay'),
            description: writeDay(startDate),
            icon: { left: ICONS.OUR_PAGE },
            iconTintColor: colors.mono500,
            // A missing start date shows as '-' in the row but travels as an empty string, which
            // is how the edit page's params express no date.
            onPress: () =>
              navigation.navigate(ScreenName.COUPLE_START_DATE_EDIT_PAGE, {
                date: startDate ?? '',
              }),
          },
          {
            type: 'icon',
            title: t('sp0801.pairloTime'),
            description: pairloTime && locale ? toLocalText(pairloTime, locale) : '-',
            icon: { left: ICONS.LETTER, right: ICONS.INFO },
            iconTintColor: colors.mono500,
            // Opens the modal below, which stays mounted and is shown or hidden through isOpen.
            onPress: () => setIsOpen(true),
          },
        ]}
        scrollEnabled={false}
        style={styles.rows}
      />
      <Profiles couple={couple} />
      <PairloTimeModal
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        title={t('pairloTime.tutorialPopupTitle')}
        content={t('pairloTime.tutorialPopupText')}
      />
    </>
  );
}

/**
 * flexGrow 0 holds the list to the height of its rows, so the profiles follow right below it.
 */
const styles = { rows: { flexGrow: 0, marginTop: 4, marginBottom: 18 } } as const;
