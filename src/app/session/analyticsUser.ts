import type { AppInitQuery$data } from '#/__generated__/AppInitQuery.graphql';
import type { AnalyticsUser } from '#/app/analytics/analyticsHub';
import { UserCustomProperty as Property } from '#/app/analytics/eventNames';
import { petLevel } from '#/app/analytics/petLevel';
import { i18n, systemLocale } from '#/locales/i18n';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { plainIdOf } from '#/utils/plainIdOf';
import { twoDigits } from '#/utils/twoDigits';
import { premiumUtil } from './premiumUtil';
import { providerNameKey } from './providerNameKey';

export type Me = NonNullable<AppInitQuery$data['me']>;
export type ActiveUser = Extract<Me['subset'], { __typename: 'ActiveUserSubset' }>;

/** 20240229 as a number, in local time. */
const dayNumber = (date: string) =>
  Number(dateTimeUtils.formatDateToPlainDateString(new Date(date))) || 0;

const localTime = ({ hour, minute }: { hour: number; minute: number }) => {
  const date = dateTimeUtils.getLocalDateWithUTCTimeValues({ utcHour: hour, utcMinute: minute });
  return [date.getHours(), date.getMinutes()].map(twoDigits).join(':');
};

const loginName = () => {
  const name = providerNameKey(keyValueStorage.getString(STORAGE.LATEST_LOGIN));
  return name ? i18n.t(name) : '';
};

/** The signed-in user as the analytics services get to know them. */
export const toAnalyticsUser = (me: Me, user: ActiveUser): AnalyticsUser => {
  const { couple, agreement } = user;
  const partner =
    couple.partner?.subset.__typename === 'ActiveUserSubset' ? couple.partner.subset : undefined;
  const isConnected = couple.status === 'CONNECTED';
  const userId = plainIdOf(me.id);
  const coupleId = plainIdOf(couple.id);

  return {
    userId,
    identifiers: {
      couple_id: coupleId,
      couple_unique_code: couple.uniqueCode ?? '',
      couple_status: String(isConnected),
    },
    properties: {
      [Property.USER_ID]: userId,
      [Property.COUPLE_ID]: coupleId,
      [Property.BIRTH_DATE]: user.birth,
      [Property.COUPLE_ANNIVERSARY_DATE]: Number(couple.startDate) || 0,
      [Property.LOCALE]: couple.locale?.toLowerCase() ?? '',
      [Property.BLOOD_TYPE]: user.bloodType ?? '',
      couple_status: isConnected,
      [Property.COUPLE_CONNECT_DATE]: dayNumber(couple.createdAt),
      [Property.COUPLE_PAIRLO_TIME]: couple.pairloTime ? localTime(couple.pairloTime) : '',
      [Property.COUPLE_GOLD]: premiumUtil.checkPremiumCouple(couple.premiumDeadline),
      ...petLevel(couple.activePet.pet),
      [Property.NICKNAME]: user.nickname,
      [Property.REAL_LOCALE]: systemLocale,
      [Property.SIGNUP_DATE]: dayNumber(me.createdAt),
      [Property.PARTNER_NICKNAME]: partner?.nickname ?? '',
      [Property.CURRENT_RUBY]: couple.ruby,
      [Property.CURRENT_PEBBLE]: couple.pebble,
      partner_birth_date: partner?.birth ?? 0,
      [Property.MARKETING_AGREEMENT]: agreement.isMarketingAgreementAllowed,
      [Property.NIGHT_MARKETING_AGREEMENT]: agreement.isNightAgreementAllowed,
      [Property.SIGNUP_METHOD]: loginName(),
    },
  };
};
