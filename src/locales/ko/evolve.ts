/*
 * Supplies the Korean lines the pet speaks and the announcements shown as it grows, keyed first by
 * group and then by stage number. CE covers the egg in stages 0 to 4, and CA, CB, CO and CAB are
 * four personalities that each run from birth at stage 0 to a final form at stage 7. The path
 * therefore goes through CE and then into one of the four; which one is decided by the code that
 * reads the table, not here. The texts of a stage belong together, since currentTitle hints at the
 * growth that the next stage's upgradeTitle announces.
 */
import type english from '#/locales/en/evolve';

/**
 * upgradeTitle and upgradeMessage tell of arriving at a stage, currentTitle is said while in it.
 * CE stage 0 has no upgrade texts because nothing precedes it, and stage 7 has no currentTitle
 * because nothing follows, so a reader must allow for either being absent. For example, CE 3 says
 * light is coming in, then CE 4 announces the pet peeking out. Every upgradeMessage has one <>
 * between its halves, with no space around it; deleting it would run the sentences together.
 * Stages 1 to 6 name the same ages in all four personalities, so keep those words aligned.
 */
const ko: typeof english = {
  CE: {
    0: { currentTitle: '똑똑… 안에서 뭔가 움직여요!' },
    1: {
      currentTitle: '좁아졌어요. 나 자라나 봐요!',
      upgradeTitle: '알이 흔들렸어요!',
      upgradeMessage: '두 사람의 첫 답변이 알을 데웠어요.<>안에서 누가 듣고 있네요.',
    },
    2: {
      currentTitle: '이제 설 수 있어요! 어디 있어요?',
      upgradeTitle: '작은 발이 쏙! 🐣',
      upgradeMessage: '껍데기를 뚫고 두 발이 나왔어요.<>알이 아장아장 걸어요.',
    },
    3: {
      currentTitle: '빛이 들어와요. 두 사람인가요?',
      upgradeTitle: '껍데기에 금이 갔어요! 💚',
      upgradeMessage: '안에서 누가 똑똑 두드려요.<>계속 이야기해 주세요!',
    },
    4: {
      currentTitle: '한 번만 더 힘내면 만나요!',
      upgradeTitle: '까꿍! 거의 다 나왔어요!',
      upgradeMessage: '너빗이 뚜껑을 살짝 들었어요.<>너빗은 어떤 아이일까요?',
    },
  },
  CA: {
    0: {
      currentTitle: '껍데기를 치웠어요. 다음은요?',
      upgradeTitle: '다정한 너빗이 태어났어요',
      upgradeMessage: '껍데기를 가지런히 접어 두고<>두 사람에게 꾸벅 인사해요.',
    },
    1: {
      currentTitle: '걸음을 세어 봤어요. 더 크게 걸을래요!',
      upgradeTitle: '아기 너빗의 첫걸음',
      upgradeMessage: '조심조심, 한 발 또 한 발.<>두 사람의 품으로 쏙!',
    },
    2: {
      currentTitle: '쿠키 남겨 뒀어요. 이제 커도 돼요?',
      upgradeTitle: '뭐든 나눠 주는 꼬마 너빗',
      upgradeMessage: '반은 여기, 반은 저기.<>부스러기는 너빗 거예요.',
    },
    3: {
      currentTitle: '일기장이 꽉 찼어요. 신발도 작아요!',
      upgradeTitle: '일기 쓰는 어린이 너빗',
      upgradeMessage: '페이지마다 두 사람이<>나눈 이야기가 적혀 있어요.',
    },
    4: {
      currentTitle: '이번 주 계획에 ‘자라기’가 있어요!',
      upgradeTitle: '지각 안 하는 학생 너빗',
      upgradeMessage: '전날 밤에 가방을 싸 둬요.<>두 사람 사진도 넣고요.',
    },
    5: {
      currentTitle: '삐진 거 아니에요. 생각하며 크는 중.',
      upgradeTitle: '시를 쓰는 사춘기 너빗',
      upgradeMessage: '아무도 읽으면 안 돼요.<>그중 하나는 두 사람 이야기예요.',
    },
    6: {
      currentTitle: '준비됐어요. 지켜봐 줄래요?',
      upgradeTitle: '살뜰한 청년 너빗',
      upgradeMessage: '기념일을 모두 기억하고<>목도리도 꼭 챙겨 줘요.',
    },
    7: {
      upgradeTitle: '세상에서 가장 다정한 너빗',
      upgradeMessage: '마음을 살며시 안는 법을<>두 사람에게 배웠어요.',
    },
  },
  CB: {
    0: {
      currentTitle: '방은 다 돌아봤어요. 더 보여 줘요!',
      upgradeTitle: '씩씩한 너빗이 태어났어요',
      upgradeMessage: '껍데기를 휙 던지고<>벌써 탐험을 떠났어요.',
    },
    1: {
      currentTitle: '걷기는 심심해요. 날고 싶어요!',
      upgradeTitle: '누구보다 빠른 아기 너빗',
      upgradeMessage: '방금 눈 깜빡했죠?<>옷장 위를 보세요.',
    },
    2: {
      currentTitle: '이거 누르면요? 같이 볼래요?',
      upgradeTitle: '질문 많은 꼬마 너빗',
      upgradeMessage: '왜요? 그건 왜요? 또 왜요?<>두 사람은 그 마음 알죠.',
    },
    3: {
      currentTitle: '로켓 완성! 이제 타기만 하면 돼요!',
      upgradeTitle: '뭔가 만드는 어린이 너빗',
      upgradeMessage: '베개랑 숟가락 세 개,<>그리고 두 사람이 필요하대요.',
    },
    4: {
      currentTitle: '지름길에서 새로운 나를 찾았어요!',
      upgradeTitle: '지름길을 아는 학생 너빗',
      upgradeMessage: '한 시간 더 걸리지만<>가는 길에 오리가 있어요.',
    },
    5: {
      currentTitle: '규칙? 더 좋은 생각이 있어요!',
      upgradeTitle: '밴드를 만든 사춘기 너빗',
      upgradeMessage: '냄비를 신나게 두드려요.<>노래는 전부 두 사람 거예요.',
    },
    6: {
      currentTitle: '세상은 커요. 나도 곧 커질 거예요!',
      upgradeTitle: '배낭을 멘 청년 너빗',
      upgradeMessage: '멀리 갔다가 저녁엔 돌아와요.<>조개껍데기를 하나씩 들고요.',
    },
    7: {
      upgradeTitle: '세상에서 가장 자유로운 너빗',
      upgradeMessage: '기다려 주는 사람이 집이라는 걸<>두 사람에게 배웠어요.',
    },
  },
  CO: {
    0: {
      currentTitle: '안녕, 안녕! 나 더 커질 수 있어요?',
      upgradeTitle: '해맑은 너빗이 태어났어요',
      upgradeMessage: '서기도 전에 웃기부터 해요.<>두 사람도 따라 웃게 돼요.',
    },
    1: {
      currentTitle: '다리밖에 못 안아요. 팔이 길어야 해요!',
      upgradeTitle: '다 안아 주는 아기 너빗',
      upgradeMessage: '의자도, 램프도, 화분도.<>이제 두 사람 차례예요.',
    },
    2: {
      currentTitle: '내가 제일 힘세요. 크는 거 볼래요?',
      upgradeTitle: '혼자서도 잘하는 꼬마 너빗',
      upgradeMessage: '스웨터는 뒤집어 입었지만<>웃음은 딱 맞아요.',
    },
    3: {
      currentTitle: '모두 내 친구! 이제 더 클래요.',
      upgradeTitle: '친구 많은 어린이 너빗',
      upgradeMessage: '온 동네를 초대해서<>두 사람 자랑을 했어요.',
    },
    4: {
      currentTitle: '이겼어요! 사실 케이크 먹었어요.',
      upgradeTitle: '팀을 이끄는 학생 너빗',
      upgradeMessage: '아무도 벤치에 남지 않아요.<>케이크는 양 팀 모두의 것!',
    },
    5: {
      currentTitle: '할 수 있겠죠? 둘 다 믿어 줄 거죠?',
      upgradeTitle: '사랑에 빠진 사춘기 너빗',
      upgradeMessage: '인생에, 피자에,<>두 사람에게도 조금요.',
    },
    6: {
      currentTitle: '둘 다 손잡아요. 자, 간다!',
      upgradeTitle: '짐을 들어 주는 청년 너빗',
      upgradeMessage: '가방 전부에 두 사람까지.<>조금 흔들려 보일 뿐이에요.',
    },
    7: {
      upgradeTitle: '세상에서 가장 따뜻한 너빗',
      upgradeMessage: '큰 마음엔 모두의 자리가 있다는 걸<>두 사람에게 배웠어요.',
    },
  },
  CAB: {
    0: {
      currentTitle: '더 큰 내가 꿈에 나왔어요. 볼래요?',
      upgradeTitle: '꿈꾸는 너빗이 태어났어요',
      upgradeMessage: '두 사람을 보고, 별을 봐요.<>이미 알던 사이처럼요.',
    },
    1: {
      currentTitle: '달이 비밀을 알려 줬어요. 크는 법요.',
      upgradeTitle: '달과 얘기하는 아기 너빗',
      upgradeMessage: '달은 대답이 없는데<>너빗은 대답했대요.',
    },
    2: {
      currentTitle: '고양이한테 신발 신겼어요. 준비 끝!',
      upgradeTitle: '공기에 그리는 꼬마 너빗',
      upgradeMessage: '그림이 안 보여요?<>한가운데 두 사람이 있는데요.',
    },
    3: {
      currentTitle: '마지막 장부터 읽었어요. ‘자라라!’',
      upgradeTitle: '말을 만드는 어린이 너빗',
      upgradeMessage: '‘포근해’라는 말이 마흔 개,<>두 사람을 부르는 말이 하나.',
    },
    4: {
      currentTitle: '둘 더하기 둘은 ‘함께’. 맞죠?',
      upgradeTitle: '답이 남다른 학생 너빗',
      upgradeMessage: '선생님이 한참 생각하더니<>별을 하나 붙여 줬어요.',
    },
    5: {
      currentTitle: '난 이렇기도 하고 저렇기도 해요.',
      upgradeTitle: '늦게 자는 사춘기 너빗',
      upgradeMessage: '별을 다정한 순서로 세웠어요.<>두 사람 별이 맨 위예요.',
    },
    6: {
      currentTitle: '결말은 알지만, 그래도 보러 와요!',
      upgradeTitle: '작은 극장을 연 청년 너빗',
      upgradeMessage: '매일 저녁 맨 앞줄 두 자리.<>오늘은 두 사람 이야기예요.',
    },
    7: {
      upgradeTitle: '세상에서 가장 지혜로운 너빗',
      upgradeMessage: '반쪽 둘이 온 세상이 된다는 걸<>두 사람에게 배웠어요.',
    },
  },
};

/**
 * Exported as default, unlike the named home and common tables, in line with the English module,
 * whose type is also taken from its default export. Importers choose their own name for it, so
 * renaming the local constant does not affect them, but switching to a named export would.
 */
export default ko;
