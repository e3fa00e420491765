import { useNavigation } from '@react-navigation/native';
import { subYears } from 'date-fns/subYears';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import type { UserInitMutation } from '#/__generated__/UserInitMutation.graphql';
import { ANALYTICS, EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { EXTERNAL_LINK } from '#/app/config/constants';
import { errorUtils } from '#/app/errors/errorUtils';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { InvitationLinkUtil } from '#/app/invitation/InvitationLinkUtil';
import { ScreenName } from '#/app/routes/routeNames';
import { useLogout } from '#/app/session/useLogout';
import { LoadingIndicator } from '#/features/signIn/LoadingIndicator';
import { defaultLanguage, toLocale } from '#/locales/i18n';
import { userInitMutation } from '#/operations/user/User';
import { googleAnalytics } from '#/platform/analytics';
import { useBack } from '#/platform/backButton';
import { invitationLinks } from '#/platform/links';
import { NICKNAME_MAX_LENGTH } from '#/rules';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { SubHeader } from '#/ui/headers/SubHeader';
import { LoadingView } from '#/ui/loading/LoadingView';
import { StepPager } from '#/ui/pager/StepPager';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { isNicknameReady } from '#/utils/nickname';
import { ConfirmTemplate } from './ConfirmTemplate';
import { InputNicknameTemplate } from './InputNicknameTemplate';
import { UserActivateProgressBar } from './UserActivateProgressBar';
import { UserDatePickerTemplate } from './UserDatePickerTemplate';

/** The day on which the couple began, if the partner's invitation has told one that has come. */
const firstStartDate = () => {
  const link = invitationLinks.getWaiting() ?? '';
  const { dDay = '' } = InvitationLinkUtil.readInviteLink(link) ?? {};
  const today = new Date();
  const told = dateTimeUtils.convertToDateFromPlainDateString(dDay);
  return told && told < today ? told : today;
};

export function UserActivatePage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [step, setStep] = useState(0);
  const [nickname, setNickname] = useState('');
  const [birth, setBirth] = useState(() => subYears(new Date(), 20));
  const [startDate, setStartDate] = useState(firstStartDate);
  const [language, setLanguage] = useState(defaultLanguage);
  const [isTermAgreed, setIsTermAgreed] = useState(false);
  const [isAgreementAgreed, setIsAgreementAgreed] = useState(false);
  const [activateUser, isSending] = useMutation<UserInitMutation>(userInitMutation);
  const [logout, isLoggingOut] = useLogout();
  const isNamed = isNicknameReady(nickname, NICKNAME_MAX_LENGTH);

  // Whose last answer got lost is just as new.
  useEffect(() => rememberArrival, []);

  // Only the leave icon leaves.
  useBack(true, () => {});
  const read = (uri: string) => navigation.navigate(ScreenName.WEB_PAGE, { uri });

  const turnTo = (next: number) => {
    track(EventKey.SIGNUP_ENTER, { current_screen: next });
    setStep(next);
  };
  const pressNext = (next: number) => {
    track(EventKey.FIRST_USER_INFO_PAGE_VIEW, { index: next });
    turnTo(next);
  };

  const finish = () => {
    if (!isNamed) return;
    activateUser({
      variables: {
        input: {
          nickname: nickname.trim(),
          birth: dateTimeUtils.formatDateToPlainDateString(birth),
          locale: toLocale(language),
          startDate: dateTimeUtils.formatDateToPlainDateString(startDate),
        },
      },
      onCompleted: welcome,
      onError(error) {
        report(error);
        explainFailure()(error);
      },
    });
  };

  const leave = () => {
    Keyboard.dismiss();
    logout().catch(explainFailure());
  };

  const isJapanese = language === 'ja';
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader
        title={LOGOTYPES.PAIRLO_LOGO}
        rightIcon={ICONS.LEAVE}
        onPressRight={leave}
        rightLabel={t('logout.title')}
      />
      <UserActivateProgressBar totalProgressNum={4} currentProgressNum={step + 1} />
      <StepPager step={step} onChangeStep={turnTo} canSwipe={isNamed}>
        <InputNicknameTemplate
          textLimit={NICKNAME_MAX_LENGTH}
          onChangeText={(text) => setNickname(text)}
          onPressNext={() => {
            Keyboard.dismiss();
            pressNext(1);
          }}
        />
        <UserDatePickerTemplate
          title={t('sp0203.title')}
          subTitle={t('sp0203.description')}
          initDate={birth}
          onChangeDate={setBirth}
          onPressNext={() => pressNext(2)}
        />
        <UserDatePickerTemplate
          title={t('sp0203.dDayTitle')}
          subTitle={t('sp0203.dDaydescription')}
          initDate={startDate}
          onChangeDate={setStartDate}
          onPressNext={() => pressNext(3)}
        />
        <ConfirmTemplate
          onChangeLanguage={setLanguage}
          isTermAgreed={isTermAgreed}
          setIsTermAgreed={setIsTermAgreed}
          isAgreementAgreed={isAgreementAgreed}
          setIsAgreementAgreed={setIsAgreementAgreed}
          onPressTerms={() =>
            read(isJapanese ? EXTERNAL_LINK.TERMS_URL_JA : EXTERNAL_LINK.TERMS_URL)
          }
          onPressAgreement={() =>
            read(isJapanese ? EXTERNAL_LINK.AGREEMENT_URL_JA : EXTERNAL_LINK.AGREEMENT_URL)
          }
          isButtonDisabled={!(isTermAgreed && isAgreementAgreed)}
          onPressFinish={finish}
          isLoading={isSending}
        />
      </StepPager>
      <LoadingIndicator visible={isLoggingOut} />
      <LoadingView visible={isSending} />
    </BackgroundImageView>
  );
}

const report = (error: unknown) => errorUtils.capture({ error, message: 'userInitMutation' });

/** For the home page. Whoever has left this page by signing out doesn't get there. */
const rememberArrival = () => {
  if (keyValueStorage.getString(STORAGE.SESSION_TOKEN))
    keyValueStorage.set(STORAGE.IS_FRESH_COUPLE, true);
};

/** The root leaves this page by itself, as the user has become an active one. */
const welcome = () => {
  googleAnalytics.logEvent(ANALYTICS.newUser_signUp_press);
  track(EventKey.SIGNUP_SUCCESS);
  keyValueStorage.set(STORAGE.IS_FRESH_COUPLE, true);
};
