import type { pairloTime as english } from '#/locales/en/pairloTime';

export const pairloTime: typeof english = {
  pairloTime: {
    bottomDesc: '질문을 언제 가져다줄까요?',
    additionalText: '페어로 타임을 정해 주세요.',
    initialPopupTitle: '우리의 페어로 타임을 정해요!',
    initialPopupText:
      '매일 이 시간이 되면\n너빗이 새로운 질문을 물고 와요.\n둘이 함께 시간을 골라 보세요.',
    tutorialPopupTitle: '페어로 타임이 뭐예요?',
    tutorialPopupText:
      '- 매일 두 사람의 질문이 도착하는 시간이에요.\n(둘 중 한 사람이 먼저 정하면 그대로 정해져요.)\n- 한번 정하면 바꿀 수 없어요.\n페어로 골드가 있으면 1번 바꿀 수 있고,\n마감된 시간도 고를 수 있어요.',
    pickTimeButton: '네, 맞아요',
    confirmPopupTitle: '페어로 타임을 정할까요?',
    confirmPopupDesc: '<{{pairloTime}}>\n한번 정하면 바꿀 수 없어요.',
    cancelPopupTitle: '아직 못 정했나요?',
    cancelPopupText: '페어로 타임을 정해야\n다음 질문을 받을 수 있어요.',
    confirmButton: '정하기',
    notificationPopupTitle: '알림이 꺼져 있어요!',
    notificationPopupText: '알림을 켜면 질문이\n오자마자 알 수 있어요.',
    allowNotification: '알림 켜기',
    currentText: '우리의 페어로 타임',
    confirmTitle: '우리의 페어로 타임, 맞나요?',
    caution: '한번 정하면 바꿀 수 없어요.\n꼭 둘이 함께 골라 주세요!',
    finalTitle: '약속!',
    finalText1: '이제 두 사람은 매일',
    finalText2: '<1>{{pairloTime}}</1>에 질문을 받아요.',
    tooltip: '꼭 읽어 보세요!',
  },
};
