import { EXTERNAL_LINK, FIREBASE } from '#/app/config/constants';
import { errorUtils } from '#/app/errors/errorUtils';
import { invitationLinks, type SharedLink } from '#/platform/links';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';

export type InvitationInfo = {
  coupleCode?: string;
  opponentNickname?: string;
  /** yyyyMMdd, as the link carried it. */
  dDay?: string;
};

export type Invitation = Required<InvitationInfo>;

type InviteLinkInput = {
  code: string;
  nickname: string;
  dDay: string;
  social: SharedLink['social'];
};

// In a link, which is read as one whole address, an "&" or "#" would end the nickname.
const escapeMarks = (text: string) => text.replace(/[&#]|%(?=2[356])/g, encodeURIComponent);
const unescapeMarks = (text: string) => text.replace(/%2[356]/g, decodeURIComponent);

/** The partner's invitation that this phone has opened and nobody has answered yet. */
export const InvitationLinkUtil = {
  getInvitationInfo: (): InvitationInfo => ({
    coupleCode: keyValueStorage.getString(STORAGE.COUPLE_CODE),
    opponentNickname: keyValueStorage.getString(STORAGE.OPPONENT_NAME),
    dDay: keyValueStorage.getString(STORAGE.DDAY),
  }),

  setInvitationInfoToStorage({ coupleCode, opponentNickname, dDay }: Invitation) {
    keyValueStorage.set(STORAGE.COUPLE_CODE, coupleCode);
    keyValueStorage.set(STORAGE.OPPONENT_NAME, opponentNickname);
    keyValueStorage.set(STORAGE.DDAY, dDay);
  },

  clearInvitationInfoFromStorage() {
    for (const key of [STORAGE.COUPLE_CODE, STORAGE.OPPONENT_NAME, STORAGE.DDAY])
      keyValueStorage.delete(key);
  },

  getInviteLink: async ({ code, nickname, dDay, social }: InviteLinkInput): Promise<string> => {
    const { PARAM_COUPLE_CODE, PARAM_OPPONENTNAME, PARAM_DDAY } = FIREBASE;
    const query = `${PARAM_COUPLE_CODE}=${code}&${PARAM_OPPONENTNAME}=${escapeMarks(nickname)}&${PARAM_DDAY}=${dDay}`;
    return invitationLinks.shorten({
      link: encodeURI(`${EXTERNAL_LINK.HOMEPAGE}invite?${query}`),
      domainUriPrefix: FIREBASE.DYNAMIC_URI,
      android: { packageName: EXTERNAL_LINK.ANDROID_PACKAGE },
      ios: { bundleId: EXTERNAL_LINK.IOS_BUNDLE, appStoreId: EXTERNAL_LINK.APP_STORE_ID },
      analytics: { campaign: FIREBASE.ANALYTICS_INVITE, content: FIREBASE.INVITE_CONTENT },
      navigation: { forcedRedirectEnabled: true },
      social,
    });
  },

  /** Throws on an address with a broken escape. */
  getQueryParams: (url: string): Partial<Record<string, string>> =>
    Object.fromEntries(
      [...decodeURI(url).matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, ...pair]) => pair),
    ),

  /** The invitation that a link carries, if it carries a whole one. */
  readInviteLink(url: string): Invitation | undefined {
    try {
      const params = InvitationLinkUtil.getQueryParams(url);
      const coupleCode = params[FIREBASE.PARAM_COUPLE_CODE];
      const nickname = params[FIREBASE.PARAM_OPPONENTNAME];
      const dDay = params[FIREBASE.PARAM_DDAY];
      if (coupleCode && nickname && dDay)
        return { coupleCode, opponentNickname: unescapeMarks(nickname), dDay };
    } catch (error) {
      // Somebody has mangled the link on its way.
      errorUtils.capture({ error, message: 'dynamicLinks error' });
    }
  },
};
