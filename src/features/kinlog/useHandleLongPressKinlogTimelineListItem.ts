import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { fetchQuery, useRelayEnvironment } from 'react-relay';
import type { KinlogDeleteKinlogDiaryMutation } from '#/__generated__/KinlogDeleteKinlogDiaryMutation.graphql';
import type { KinlogsQuery } from '#/__generated__/KinlogsQuery.graphql';
import type { KinlogUpdateRepresentedSealMutation } from '#/__generated__/KinlogUpdateRepresentedSealMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { explainFailure, tellGone } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { NavigatorName, ScreenName } from '#/app/routes/routeNames';
import { useCalendarData } from '#/features/calendar/grid/CalendarDataProvider';
import { fetchAsyncKinlogQuery } from '#/operations/kinlog/fetchAsyncKinlogQuery';
import {
  kinlogDeleteKinlogDiaryMutation,
  kinlogsQuery,
  kinlogUpdateRepresentedSealMutation,
} from '#/operations/kinlog/Kinlog';
import {
  kinlogDeleteKinlogDiaryUpdater,
  kinlogRepresentedSealUpdater,
} from '#/operations/kinlog/kinlogUpdaters';
import { showActionSheet } from '#/platform/actionSheet';
import { showSnackbar } from '#/platform/snackbar';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { kinlogCalendarUtils } from './kinlogCalendarUtils';
import type { KinlogEntryItem, ParentComponent } from './kinlogTimelineListItem';
import { useEntryFailure } from './useEntryFailure';

/** What a long press on an entry offers: to pin it to its day, and to change or delete what was written. */
export const useHandleLongPressKinlogTimelineListItem = ({
  fromPage,
}: {
  fromPage: ParentComponent;
}) => {
  const { t } = useTranslation();
  const environment = useRelayEnvironment();
  const navigation = useNavigation();
  const calendar = useCalendarData();
  const [pin] = useMutation<KinlogUpdateRepresentedSealMutation>(
    kinlogUpdateRepresentedSealMutation,
  );
  const [remove, isDeleteKinlogDiaryMutationInFlight] =
    useMutation<KinlogDeleteKinlogDiaryMutation>(kinlogDeleteKinlogDiaryMutation);
  const entryFailure = useEntryFailure();

  const togglePin = ({ id, isRepresented }: KinlogEntryItem) =>
    pin({
      variables: { input: { id, isRepresented: !isRepresented } },
      updater: kinlogRepresentedSealUpdater,
      onCompleted({ updateRepresentedSeal }) {
        const entry = updateRepresentedSeal?.kinlog;
        if (!entry) return;
        if (entry.isRepresented) showSnackbar({ text: t('kinlog.representedKinlogToastMessage') });
        if (entry.subset.__typename !== 'KinlogDiaryNode') return;
        const { sealTheme, sealType } = entry.subset.seal;
        track(entry.isRepresented ? EventKey.KINLOG_PIN_SUCCESS : EventKey.KINLOG_PIN_OFF_CLICK, {
          kinlog_type: entry.referenceType.toLowerCase(),
          emotion_info: `basic_${sealTheme.themeType}_${sealType}`,
        });
      },
      onError: entryFailure(id),
    });

  const edit = async ({ id }: KinlogEntryItem) => {
    const kinlogData = await fetchAsyncKinlogQuery(environment, { id }).catch(explainFailure());
    if (kinlogData?.kinlog)
      navigation.navigate(NavigatorName.KINLOG_INPUT_DIARY_STACK, {
        screen: ScreenName.KINLOG_INPUT_DIARY_TEXT_PAGE,
        params: { kinlogData, fromPage },
      });
    else if (kinlogData) tellGone();
    track(EventKey.KINLOG_DIARY_EDIT_CLICK);
  };

  /** The month keeps the marks of days that it doesn't load. */
  const clearEmptyDay = async (day: Date) => {
    const plainDateString = dateTimeUtils.formatDateToPlainDateString(day);
    const left = await fetchQuery<KinlogsQuery>(
      environment,
      kinlogsQuery,
      { input: { plainDateString } },
      { networkCacheConfig: { force: true } },
    ).toPromise();
    if (left?.kinlogs?.count === 0) calendar.apply(kinlogCalendarUtils.getClearDayActions(day));
  };

  const deleteEntry = ({ id, eventDate }: KinlogEntryItem) => {
    const onDeleted = () => {
      clearEmptyDay(eventDate).catch(() => {});
      track(EventKey.KINLOG_DIARY_DELETE_SUCCESS);
    };
    remove({
      variables: { input: { kinlogId: id } },
      updater: kinlogDeleteKinlogDiaryUpdater,
      onCompleted: onDeleted,
      onError: entryFailure(id, onDeleted),
    });
  };

  const handleLongPressItem = (item: KinlogEntryItem) => {
    const actions = [
      {
        text: t(
          item.isRepresented ? 'kinlog.setToNotRepresentedKinlog' : 'kinlog.setToRepresentedKinlog',
        ),
        act: togglePin,
      },
      ...(item.type === 'KINLOG_DIARY'
        ? [
            { text: t('kinlog.editKinlog'), act: edit },
            { text: t('common.delete'), act: deleteEntry },
          ]
        : []),
      { text: t('common.cancel'), act: () => {} },
    ];
    showActionSheet(
      {
        options: actions.map(({ text }) => text),
        cancelButtonIndex: actions.length - 1,
        destructiveButtonIndex: actions.findIndex(({ act }) => act === deleteEntry),
      },
      (index) => actions[index]?.act(item),
    );
  };
  return { handleLongPressItem, isDeleteKinlogDiaryMutationInFlight };
};
