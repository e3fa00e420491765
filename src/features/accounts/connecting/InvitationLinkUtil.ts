import { EXTERNAL_LINK, FIREBASE } from '../../../app/config/constants';
import { keyValueStorage } from '../../../app/storage/keyValueStorage';
import { STORAGE } from '../../../app/storage/storageKeys';
import { invitationLinks } from '../../../platform/links';

export type InvitationInfo = {
  coupleCode?: string;
  opponentNickname?: string;
  /** yyyyMMdd, as the link carried it. */
  dDay?: string;
};

type InviteLinkInput = { code: string; nickname: string; dDay: string };

/** The partner's invitation that this phone has opened and nobody has answered yet. */
export const InvitationLinkUtil = {
  getInvitationInfo: (): InvitationInfo => ({
    coupleCode: keyValueStorage.getString(STORAGE.COUPLE_CODE),
    opponentNickname: keyValueStorage.getString(STORAGE.OPPONENT_NAME),
    dDay: keyValueStorage.getString(STORAGE.DDAY),
  }),

  clearInvitationInfoFromStorage() {
    for (const key of [STORAGE.COUPLE_CODE, STORAGE.OPPONENT_NAME, STORAGE.DDAY])
      keyValueStorage.delete(key);
  },

  getInviteLink: async ({ code, nickname, dDay }: InviteLinkInput): Promise<string> => {
    const { PARAM_COUPLE_CODE, PARAM_OPPONENTNAME, PARAM_DDAY } = FIREBASE;
    const query = `${PARAM_COUPLE_CODE}=${code}&${PARAM_OPPONENTNAME}=${nickname}&${PARAM_DDAY}=${dDay}`;
    return invitationLinks.shorten(encodeURI(`${EXTERNAL_LINK.HOMEPAGE}invite?${query}`));
  },
};
