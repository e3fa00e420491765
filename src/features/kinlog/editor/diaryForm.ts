import type { KinlogQuery$data } from '#/__generated__/KinlogQuery.graphql';
import type { Params } from '#/app/routes/params';
import type { ScreenName } from '#/app/routes/routeNames';
import type { Seal } from '#/features/calendar/seals/sealThemes';
import { commonUtils } from '#/utils/commonUtils';
import { dateTimeUtils } from '#/utils/dateTimeUtils';

export type KinlogInputDiaryForm = {
  /** As typed. */
  title: string;
  isWithUs: boolean;
  selectedSeal: Seal | null;
  /** In the order in which they were picked. */
  selectedDates: readonly Date[];
  meta: { formType: 'create'; id: string } | { formType: 'update'; updateKinlogId: string };
};

type Forms = { former: KinlogInputDiaryForm; current: KinlogInputDiaryForm };

/**
 * What of the next form can take the place of the former, which the user may have changed since. It stays the same form:
 * the server knows by it that other words replace those whose answer got lost.
 */
export const withoutOwnChanges = (next: KinlogInputDiaryForm, { former, current }: Forms) => {
  const names = Object.keys(next) as (keyof KinlogInputDiaryForm)[];
  const untouched = names.filter((name) => name !== 'meta' && current[name] === former[name]);
  return Object.fromEntries(untouched.map((name) => [name, next[name]]));
};

type Opening = Params[typeof ScreenName.KINLOG_INPUT_DIARY_TEXT_PAGE];

const diaryOf = ({ kinlog }: KinlogQuery$data) =>
  kinlog?.subset.__typename === 'KinlogDiaryNode' ? kinlog.subset : undefined;

/** What the editor starts with: the entry that is to be changed, or an empty page. */
export const startForm = ({
  kinlogData,
  selectedDate,
}: NonNullable<Opening> = {}): KinlogInputDiaryForm => {
  const kinlog = kinlogData?.kinlog;
  const diary = kinlogData && diaryOf(kinlogData);
  const date = kinlog?.plainDateString
    ? dateTimeUtils.convertToDateFromPlainDateString(kinlog.plainDateString)
    : selectedDate;
  return {
    title: diary?.title ?? '',
    isWithUs: diary?.isWithUs ?? false,
    selectedSeal: diary?.seal ?? null,
    selectedDates: date ? [date] : [],
    meta: kinlog
      ? { formType: 'update', updateKinlogId: kinlog.id }
      : { formType: 'create', id: commonUtils.randomUUID() },
  };
};
