/*
 * Makes an invitation link from the inviter's code, nickname and start day, then hands it to the
 * phone's share sheet inside a translated message. Without a start day the link carries today's
 * date.
 */
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { DEFAULT_VALUES } from '#/app/config/constants';
import { InvitationLinkUtil } from '#/app/invitation/InvitationLinkUtil';
import { i18n } from '#/locales/i18n';
import { share } from '#/platform/share';
import { dateTimeUtils } from '#/utils/dateTimeUtils';

type Inviter = {
  code: string | undefined;
  nickname: string;
  /** yyyyMMdd */
  startDate: string | undefined;
};

/** Rejects when there is no link to share. */
export const shareInvitation = async ({ code, nickname, startDate }: Inviter) => {
  const link = await InvitationLinkUtil.getInviteLink({
    code: code ?? 'nocode',
    nickname,
    dDay: startDate ?? dateTimeUtils.formatDateToPlainDateString(new Date()),
    social: {
      title: i18n.t('common.pairlo'),
      descriptionText: i18n.t('dynamicLink.descriptionText'),
      imageUrl: DEFAULT_VALUES.THUMBNAIL,
    },
  });
  // Runs only once the link exists, so a failed link is neither counted nor shared, while a share
  // sheet closed without sending still counts.
  track(EventKey.COUPLE_INVITE_CLICK);
  await share({
    title: i18n.t('share.invitationTitle'),
    message: i18n.t('share.invitationMessage', { nickname, code, link }),
  });
};
