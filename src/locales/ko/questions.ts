import type { questions as english } from '#/locales/en/questions';
import { BOOKMARK_MAX_LIMIT_COUNT } from '#/rules';

export const questions: typeof english = {
  blurBox: {
    blurDescription: '답변이 기다리고 있어요.\n내 답변을 쓰면 열려요.',
  },
  emotionDay: {
    kiss: '사랑해, 쪽!',
    wink: '초롱초롱',
    question: '내 맘 나도 몰라',
    sad: '울고 싶어',
    sigh: '걱정이 한가득',
    devil: '단단히 화났어',
    joke: '메롱메롱',
    fresh: '신난다!',
    shame: '어머나',
    disgust: '속이 안 좋아',
    sulk: '흥!',
    angry: 'ABC*%#$?@&!!',
  },
  comment: {
    sending: '보내는 중…',
    noConnection: '연결 안 됨',
  },
  gold: {
    onlyGold: '페어로 골드 전용',
  },
  invitation: {
    invitation: '초대하기',
  },
  question: {
    translateQuestion: '질문 번역하기',
    translationInProgress: '번역하는 중…',
    viewOriginalQuestion: '원문 보기',
  },
  quit: {
    quitAlertTitle: '페어로 나가기',
    quitAlertBody: '벌써 가려고요?',
    quitAlertConfirm: '네',
    quitAlertCancel: '아니요',
  },
  review: {
    cheerUp: '네, 좋아요!',
  },
  sp0401: {
    questionCount: '{{question}}번째 질문',
    emotionTitle: '오늘 기분은 어때요?',
    confirmAnswerText: '이대로 저장할까요?\n포비의 기분 일기는\n저장한 뒤에 고칠 수 없어요.',
    warningAnswerOver: '글이 조금 길어요.',
    backAlertSaveTitle: '정말 나갈까요?\n쓰던 글은 임시 저장해 둘게요.',
    backAlertEditTitle: '정말 나갈까요?\n고친 내용은 저장되지 않아요.',
    backAlertInputTitle: '정말 나갈까요?\n답변은 저장되지 않아요.',
  },
  sp0403: {
    selectEmotionTitle: '먼저, 오늘 기분은 어때요?',
    warningDescription: '포비의 기분 일기는 나중에 고칠 수 없어요.',
  },
  sp0501: {
    emotionTitle: '우리의 기분 일기',
    answerWrite: '여기를 눌러 답변해 주세요.',
    opponentAnswerWrite: '짝꿍은 아직 생각 중이에요.',
    qnaPlaceholder: '어떤 답이 떠올랐나요?',
    commentPlaceholder: '답변하면 댓글을 볼 수 있어요.',
  },
  sp0505: {
    commentDeleteTitle: '이 댓글을 지울까요?',
    commentPlaceholder: '댓글 남기기…',
  },
  bookmark: {
    mine: '간직한 질문',
    listTopDescription: '{{nickname}}님만 볼 수 있는 질문이에요.',
    snackbar: '이 질문, 소중히 간직할게요 💌',
    emptyPage: '간직하고 싶은\n질문이 있나요?',
    limitTitle: '자리가 꽉 찼어요',
    limitDesc: `질문은 ${BOOKMARK_MAX_LIMIT_COUNT}개까지 간직할 수 있어요.`,
  },
};
