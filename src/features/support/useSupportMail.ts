/*
 * Returns a function that starts a support mail for a chosen category. The hook reads the couple's
 * language from the global store, and the couple's code and the user from Relay fragments; the
 * function hands what that render saw to `contactSupport` without waiting for it.
 */
import { useFragment } from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '#/__generated__/Couple_MeAndPartnerFragment.graphql';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import { useCouple } from '#/app/session/useCouple';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { couple_MeAndPartnerFragment, coupleInfoFragment } from '#/operations/couple/Couple';
import { getNickname } from '#/operations/couple/partners';
import type { MailCategory } from './mailTexts';
import { supportMail } from './supportMail';

/** Gives what begins a mail to support, with all by which that finds the couple. */
export const useSupportMail = () => {
  const coupleInfoLocale = useGlobalStore((state) => state.coupleLocale);
  const couple = useCouple();
  const { uniqueCode } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  const { me } = useFragment<Couple_MeAndPartnerFragment$key>(couple_MeAndPartnerFragment, couple);
  // A couple without a code passes an empty string, which the mail shows as ???.
  return (category: MailCategory) => {
    supportMail.contactSupport({
      category,
      username: getNickname(me),
      userCreatedAt: me.createdAt,
      coupleInfoLocale,
      coupleCode: uniqueCode ?? '',
    });
  };
};
