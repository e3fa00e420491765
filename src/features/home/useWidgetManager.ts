/*
 * Copies the couple's data into the widget store through three independent effects, one each for
 * start day, pet picture and memo. Each effect writes again only when its own inputs change, so a
 * new memo leaves the other entries alone. Fragments supply the data, so store updates reach the
 * widgets without a call from the page.
 */
import { format } from 'date-fns/format';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { CoupleMemoFragment$key } from '#/__generated__/CoupleMemoFragment.graphql';
import type { CoupleQuery$data } from '#/__generated__/CoupleQuery.graphql';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { coupleInfoFragment } from '#/operations/couple/Couple';
import { getNickname } from '#/operations/couple/partners';
import { coupleMemoFragment } from '#/operations/coupleMemo/CoupleMemo';
import { petInfoFragment } from '#/operations/pet/Pet';
import { widgets } from '#/platform/widgets';
import { dateTimeUtils } from '#/utils/dateTimeUtils';

type Widgets = {
  couple: NonNullable<CoupleQuery$data['couple']>;
  /** The one that the home page shows. */
  pet: PetInfoFragment$key;
};

/** Keeps the home-screen widgets in step with the couple: its days, its pet and its memo. */
export const useWidgetManager = ({ couple, pet }: Widgets) => {
  const { t } = useTranslation();
  const { startDate } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  const { petNumber, evolutionStatus } = useFragment<PetInfoFragment$key>(petInfoFragment, pet);
  // Without an active memo the reference is null and so is the result, which the memo effect below
  // answers with placeholders.
  const memo = useFragment<CoupleMemoFragment$key>(coupleMemoFragment, couple.activeMemo);

  // Milliseconds instead of a Date, since a fresh Date in each render would count as a change and
  // run the effect every time.
  const startDay = dateTimeUtils.convertToDateFromPlainDateString(startDate ?? '')?.getTime();
  useEffect(() => {
    // Without a usable start date nothing is written, and the widget keeps the day it had.
    if (startDay !== undefined) widgets.set('startDay', String(startDay));
  }, [startDay]);

  useEffect(() => {
    widgets.set('charImg', `${petNumber}${evolutionStatus}02`);
  }, [petNumber, evolutionStatus]);

  useEffect(() => {
    const author = getNickname(memo?.writer) || t('user.noPartner');
    // The `||` treats an empty text like a missing memo.
    widgets.set('memo', memo?.text || t('widgetAndroid.memo_empty'));
    // The fallback name for a nameless writer applies only when there is a memo; otherwise the
    // app's own name signs the placeholder.
    widgets.set('memoAuthor', memo ? author : t('common.pairlo'));
    widgets.set(
      'createdAt',
      memo ? format(new Date(memo.createdAt), 'MMM dd, yyyy') : 'Dec --.----',
    );
  }, [memo, t]);
};
