import type { memos as english } from '#/locales/en/memos';

export const memos: typeof english = {
  sp1201: {
    spoilerTitle: '다음 이야기에 계속…',
    spoilerDesc: '너빗이 열심히 쓰고 있어요.',
    newDiaryTitle: '{{section}}장 완성!',
    newDiaryDesc:
      '일기 {{section}}장을 다 모았어요.\n새로운 장이 열렸으니\n어서 다음 일기를 펼쳐 보세요!',
  },
  sp1202: {
    text: '끄적끄적…\n너빗이 일기를 쓰고 있어요.',
    textWithPet: '끄적끄적…\n{{petName}}넙이 일기를 쓰고 있어요.',
  },
  sp1203: {
    title: '너빗의 일기',
    mainEmpty: '여기는 아직 비어 있어요.\n다음번을 기대해요!',
    mainNormal: '새로운 일기를 찾았어요!',
    mainLvUp2: '전에 본 일기네요?\n너빗이 예쁘게 꾸며 뒀어요!',
    mainUniq: '우아, 이 일기는 이제\n아주 특별한 일기예요!',
    buttonLeft: '공유하기',
    buttonRightSet: '홈에 걸기',
    buttonRightClear: '홈에서 내리기',
  },
  sp1205: {
    emptyDescription: '조약돌을 모아\n너빗의 일기를 펼쳐 보세요!\n일기는 상점에서 만날 수 있어요.',
  },
  sp1301: {
    button: '상점 가기',
    empty: '아직 비어 있어요.',
  },
  sp1303: {
    memoPlaceholder: '하고 싶은 말을 써 주세요',
    popupTitle: '쪽지를 저장할까요?',
    popupBody: '저장한 뒤에는 고칠 수 없어요.\n이대로 괜찮나요?',
    popupConfirm: '저장',
    popupCancel: '고치기',
  },
  sp1304: {
    displayHome: '홈에 걸기',
    removeHome: '홈에서 내리기',
    removeMemo: '이 쪽지를 정말 지울까요?',
    removeMemoConfirm: '네',
    removeMemoCancel: '아니요',
  },
  timeCapsule: {
    featureTitle: '달팽이 편지',
    confirmDesc1: '시간이 다 되면 편지를 읽을 수 있어요.',
    confirmDesc2: '<연말 편지> 이벤트에서만 만날 수 있던 편지지예요.',
  },
};
