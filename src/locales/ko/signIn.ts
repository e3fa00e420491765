import type { signIn as english } from '#/locales/en/signIn';

export const signIn: typeof english = {
  logout: {
    title: '로그아웃',
    logoutTitle: '로그아웃할까요?',
    logoutMessage: '다시 로그인하면 두 사람의 이야기를\n이어서 볼 수 있어요.',
  },
  social: {
    kakaotalk: '카카오톡',
    kakaoLogin: '카카오로 계속하기',
    apple: '애플',
    appleLogin: '애플로 계속하기',
    google: '구글',
    googleLogin: '구글로 계속하기',
    facebook: '페이스북',
    facebookLogin: '페이스북으로 계속하기',
    line: 'LINE',
    lineLogin: 'LINE으로 계속하기',
  },
  sp0002: {
    firstBottom: '하루에 하나, 둘만의 질문이 찾아와요.\n답변이 모여 두 사람의 이야기가 돼요.',
    secondBottom: '너빗은 두 사람의 답변을 먹고 살아요.\n둘의 마음처럼 무럭무럭 자라요.',
    thirdTop: '시작해 볼까요?',
    thirdBottom:
      '가입도, 짝꿍과 연결하는 일도\n포비가 도와줄 거예요.\n그다음엔 너빗을 만나러 가요.',
  },
  sp0003: {
    prevLoginDescriptionClickable: '{{account_type}} 로그인',
    prevLogin: '지난번엔 {{account_type}} 계정으로 로그인했어요',
    prevLoginAlertTitle: '어떤 계정이었나요?',
    prevLoginAlertBody:
      '카카오톡, 애플, 구글, 페이스북, LINE은\n저마다 다른 계정이에요.\n지난번과 같은 것으로 로그인해 주세요.',
  },
  sp0105: {
    terms: '(필수) 이용약관 동의',
    agreement: '(필수) 개인정보 수집 및 이용 동의',
  },
  sp0106: {
    coupleLocaleDesc: '두 사람이 함께 쓸 언어예요',
  },
  sp0201: {
    inputPlaceholder: '내 애칭',
    title: '짝꿍은 나를 뭐라고 부르나요?',
    description: '둘만 아는 별명이면 더 좋아요.',
    inputError: '약관에 모두 동의해 주세요.',
  },
  sp0203: {
    title: '생일은 언제예요?',
    description: '두 사람의 페이지에서 볼 수 있어요.',
    dDayTitle: '두 사람은 언제 우리가 됐나요?',
    dDaydescription: '그날부터 하루하루 세어 줄게요.',
    editDDayTitle: '두 사람은 언제 우리가 됐나요?',
  },
  consent: {
    title: '개인정보 보호(GDPR)를 위해\n동의가 필요해요',
    descriptionTop:
      '페어로는 나에게 맞는 콘텐츠를 고르고, 광고 효과를 살피고, 앱을 더 좋게 만들려고 몇 가지 도구를 써요. 서비스를 이용하려면 여기에 동의해야 해요.',
    descriptionBottom:
      '동의하지 않으면 페어로를 이용할 수 없어요. 동의는 언제든 [설정]에서 철회할 수 있어요.',
    settingsPopupTitle: '자동 로그아웃',
    settingsPopupDesc:
      '페어로를 쓰려면 동의가 꼭 필요해요.\n[취소]를 누른 뒤 [동의]를 눌러 주세요.\n자동으로 로그아웃된 다음에 동의해도 돼요.',
    landingPopupTitle: '개인정보 보호(GDPR)를 위해\n동의가 필요해요',
    landingPopupDesc: '페어로를 쓰려면 동의가 꼭 필요해요.\n[확인]을 누른 뒤 [동의]를 눌러 주세요.',
  },
};
