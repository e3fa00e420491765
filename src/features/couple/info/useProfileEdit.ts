/*
 * Returns a function that opens an action sheet of profile fields and navigates to the edit page
 * for the one picked. Titles and actions sit together in one list, so leaving out the blood type
 * cannot shift an action onto the wrong title.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScreenName } from '#/app/routes/routeNames';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { LATIN_LANGUAGES } from '#/locales/i18n';
import { showActionSheet } from '#/platform/actionSheet';

type Profile = { nickname: string; birth: string };

/** Asks what to change about the user, then opens the page for it. */
export const useProfileEdit = ({ nickname, birth }: Profile) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The same test hides the blood type on the name tag, so it is offered for editing just where it
  // is shown.
  const isLatin = useGlobalStore((state) => LATIN_LANGUAGES.includes(state.coupleLocale));

  return () => {
    const choices = [
      {
        title: t('user.nickname'),
        open: () => navigation.navigate(ScreenName.USER_NICKNAME_EDIT_PAGE, { nickname }),
      },
      {
        title: t('user.birthday'),
        // Passed on as the raw yyyyMMdd value or an empty string, not in the dotted form seen on
        // the tag.
        open: () => navigation.navigate(ScreenName.USER_BIRTH_EDIT_PAGE, { date: birth }),
      },
      ...(isLatin
        ? []
        : [
            {
              title: t('user.bloodTypeTitle'),
              open: () => navigation.navigate(ScreenName.USER_BLOOD_EDIT_PAGE),
            },
          ]),
    ];
    // Cancel follows the choices, so its index equals their count: 3 with the blood type, 2
    // without. choices[index] is undefined there, and the optional call then does nothing.
    showActionSheet(
      {
        options: [...choices.map(({ title }) => title), t('common.cancel')],
        cancelButtonIndex: choices.length,
        destructiveButtonIndex: choices.length,
      },
      (index) => choices[index]?.open(),
    );
  };
};
