/*
 * Supplies the Korean text shared across screens: buttons, errors, sharing, snackbars, relative
 * times, profile fields and update prompts. Most entries are fixed strings, but the support
 * address and the pebble reward are computed once, when the module loads, from the shared helper
 * and rules.
 */
import type { common as english } from '#/locales/en/common';
import { supportMail } from '#/locales/supportMail';
import { AD_PEBBLES } from '#/rules';

/**
 * Template literals are complete after loading, while double-brace placeholders wait for the
 * caller: with AD_PEBBLES at 10, sp0316.title already says 10개, but {{time}} is still open. Names
 * are followed by 님, which ends in a consonant, so 을 and 이 fit whatever the name ends in. In
 * noEmailBody, 으로 is attached directly to the address and suits a final consonant sound, so check
 * it if the address changes. The bracketed menu path there names tabs and buttons and has to
 * follow any renaming of them.
 */
export const common: typeof english = {
  app: {
    goToStore: '스토어로 가기',
  },
  common: {
    confirm: '확인',
    cancel: '취소',
    close: '닫기',
    delete: '삭제',
    link: '자세히 보기',
    doLater: '나중에',
    finish: '완료',
    next: '다음',
    save: '저장',
    exit: '나가기',
    stay: '계속 쓰기',
    back: '돌아가기',
    edit: '수정',
    email: supportMail('ko'),
    pairlo: '페어로',
    previous: '이전',
    gem: '루비',
    pebble: '조약돌',
    contact: '문의하기',
    setting: '설정',
  },
  errors: {
    oops: '앗!',
    wrongCodeTitle: '코드가 맞지 않아요',
    postAnswerErrorTitle: '답변을 저장하지 못했어요 😭',
    postAnswerErrorBody:
      '잠깐 문제가 생겼어요.\n계속 이러면 질문 목록을 맨 위에서\n아래로 당겨 주세요.\n답변은 임시 저장해 둘게요.',
    undefinedError: '잠깐 문제가 생겼어요.',
    commonErrorTitle: '인터넷 연결을 확인하거나\n앱을 다시 켜 주세요',
    commonErrorDesc: '잠깐 문제가 생겨서\n화면을 불러오지 못했어요.',
    reload: '다시 켜기',
    invalidToken: '다른 기기에서 로그인했어요.\n페어로는 한 번에 한 기기에서만 쓸 수 있어요.',
    petMealAdIncompleteTitle: '광고가 도중에 끝나 버렸어요.\n[밥 주기]를 한 번 더 눌러 주세요.',
    bookmarkNetworkIssueDesc:
      '지금은 질문을 간직할 수 없어요.\n몇 분 뒤에도 안 되면\n[문의하기]로 알려 주세요.',
    bookmarkNetworkIssueTitle: '잠시 후 다시 해 주세요',
  },
  notice: {
    noticeDetail: '더 보기',
    noticeCheck: '페어로 소식 보기',
  },
  share: {
    defaultTitle: '페어로, 매일 한 뼘 더 가까이',
    invitationTitle: '페어로에 짝꿍 초대하기',
    invitationMessage:
      '{{nickname}}님이 둘만의 페어로에 초대했어요.\n링크를 누르면 바로 시작할 수 있어요.\n커플 코드: {{code}}\n{{link}}',
  },
  snackbar: {
    go: '보러 가기',
    coupleCodeCopyBody: '코드를 복사했어요.\n짝꿍에게 보내 주세요!',
    forkTitle: '콕콕! 🤨👉🏻👉🏻',
    forkResponse: '{{opponent}}님을 콕 찔렀어요.',
    increaseAnswerLimit: '이제 {{limit}}자까지 쓸 수 있어요.',
    copyInfoBody: '{{myName}}님의 정보를 복사했어요!',
    alarmNoPartner: '짝꿍',
  },
  sp0316: {
    title: `조약돌을 ${AD_PEBBLES}개 더 받았어요`,
    description: '조약돌은 쓸 데가 참 많아요.\n홈 왼쪽 위의 조약돌을 눌러 보세요!',
    confirm: '확인',
  },
  time: {
    now: '방금 전',
    minutesAgo: '{{time}}분 전',
    hoursAgo: '{{time}}시간 전',
    daysAgo: '{{time}}일 전',
  },
  trouble: {
    noConnection: '지금은 페어로에 연결할 수 없어요.\n인터넷을 확인하고 다시 해 주세요.',
    timeTaken: '이미 마감된 시간이거나,\n짝꿍이 방금 시간을 정했어요.',
    gone: '이미 삭제되었어요.',
    paidTwice: '짝꿍이 한발 먼저 샀어요.\n내가 낸 만큼은 루비 {{amount}}개로 주머니에 있어요.',
    named: '짝꿍이 한발 먼저 이름을 지어 줬어요.',
    fullStorage: '휴대폰에 남은 공간이 없어요.\n조금 비우고 다시 해 주세요.',
  },
  user: {
    nickname: '애칭',
    birthday: '생일',
    pickBloodType: '혈액형이 뭐예요?',
    bloodTypeTitle: '혈액형',
    bloodType: '{{type}}형',
    codeInput: '커플 코드',
    noPartner: '짝꿍',
    noEmailTitle: '휴대폰에 메일 계정이 없어요',
    noEmailBody: `${supportMail('ko')}으로\n페어로 정보를 붙여 넣어 메일을 보내 주세요.\n[홈 - 우리 둘 (맨 아래 네 번째 탭) - 내 페어로 정보 - 페어로 정보 복사]`,
  },
  version: {
    versionUpdateTitle: '새 버전이 나왔어요',
    versionUpdateBody: '{{version}} 버전은 꼭 필요한 업데이트예요.\n지금 업데이트할까요?',
  },
  codepush: {
    buttonText: '업데이트',
    title: '페어로가 새로워졌어요',
    desc: '업데이트해야 계속 쓸 수 있어요.\n금방 끝나요.',
    updateProgress: '페어로를 새로 단장하고 있어요',
    subDesc: '너빗과 함께 서로를 알아 가요!',
  },
};
