import type { Language } from '../domains/membership.ts';

type Push = { title: string; body: string };

export type PushEvent = keyof typeof pushes;
export type HistoryEvent = keyof typeof histories;

/** `{nickname}` is whoever did it; other names in braces are fields of the message. */
export const pushes = {
  CONNECT_COUPLE: {
    en: { title: 'You two are connected!', body: '{nickname} has found you. Say hello!' },
    ko: {
      title: '두 사람이 연결됐어요!',
      body: '{nickname}님이 찾아왔어요. 홈에서 인사해 보세요.',
    },
    ja: {
      title: 'ふたりがつながりました！',
      body: '{nickname}さんが来てくれました。ホームであいさつしましょう。',
    },
    tw: { title: '你們配對成功了！', body: '{nickname}找到你了，到首頁打個招呼吧。' },
    es: { title: '¡Hay conexión!', body: '{nickname} te ha encontrado. ¡Dile hola!' },
    de: { title: 'Ihr seid verbunden!', body: '{nickname} hat dich gefunden. Sag gleich hallo!' },
    fr: {
      title: 'Votre lien est noué !',
      body: '{nickname} vient d’arriver. Dis-lui bonjour !',
    },
  },
  UPDATE_COUPLE: {
    en: { title: 'News about you two', body: '{nickname} has changed your couple settings.' },
    ko: { title: '커플 정보가 바뀌었어요', body: '{nickname}님이 커플 설정을 바꿨어요.' },
    ja: {
      title: 'カップル情報が変わりました',
      body: '{nickname}さんがふたりの設定を変更しました。',
    },
    tw: { title: '你們的資訊更新了', body: '{nickname}改了你們的設定。' },
    es: {
      title: 'Novedades de pareja',
      body: '{nickname} ha cambiado los ajustes de pareja.',
    },
    de: {
      title: 'Neues von euch beiden',
      body: '{nickname} hat eure Paar-Einstellungen geändert.',
    },
    fr: {
      title: 'Du nouveau pour vous deux',
      body: '{nickname} a modifié les réglages du couple.',
    },
  },
  NAMING_PET: {
    en: { title: 'Nubbit has a name!', body: '{nickname} has named it {petName}Nub.' },
    ko: {
      title: '너빗에게 이름이 생겼어요!',
      body: '{nickname}님이 {petName}넙이라는 이름을 지어 줬어요.',
    },
    ja: {
      title: 'ナビットに名前がつきました！',
      body: '{nickname}さんが{petName}ナブと名づけました。',
    },
    tw: { title: '納比有名字了！', body: '{nickname}幫牠取名叫{petName}納比。' },
    es: { title: '¡Nubbit ya tiene nombre!', body: '{nickname} lo ha llamado {petName}Nub.' },
    de: { title: 'Nubbit hat einen Namen!', body: '{nickname} hat ihn {petName}Nub genannt.' },
    fr: { title: 'Nubbit a un nom !', body: '{nickname} l’a appelé {petName}Nub.' },
  },
  CHANGE_PET_NAME: {
    en: { title: 'A new name', body: '{nickname} now calls it {petName}Nub.' },
    ko: { title: '새 이름이에요', body: '{nickname}님이 이름을 {petName}넙으로 바꿨어요.' },
    ja: { title: '新しい名前です', body: '{nickname}さんが名前を{petName}ナブに変えました。' },
    tw: { title: '納比有新名字了！', body: '{nickname}幫牠改名叫{petName}納比。' },
    es: { title: 'Un nombre nuevo', body: 'Ahora {nickname} lo llama {petName}Nub.' },
    de: { title: 'Ein neuer Name', body: '{nickname} nennt ihn jetzt {petName}Nub.' },
    fr: { title: 'Un nouveau nom', body: '{nickname} l’appelle désormais {petName}Nub.' },
  },
  CREATE_NEXT_QNA: {
    en: {
      title: 'Today’s question is here',
      body: '{nickname} has opened it. What is your answer?',
    },
    ko: {
      title: '오늘의 질문이 도착했어요',
      body: '{nickname}님이 먼저 열어 봤어요. 뭐라고 답변할까요?',
    },
    ja: {
      title: '今日の質問が届きました',
      body: '{nickname}さんが先に開きました。どう答えますか？',
    },
    tw: { title: '今天的問題送到了', body: '{nickname}已經打開了，你會怎麼回答？' },
    es: {
      title: 'Ha llegado la pregunta de hoy',
      body: '{nickname} la ha abierto. ¿Qué respondes tú?',
    },
    de: {
      title: 'Die Frage des Tages ist da',
      body: '{nickname} hat sie geöffnet. Was antwortest du?',
    },
    fr: {
      title: 'La question du jour est là',
      body: '{nickname} l’a ouverte. Et toi, que réponds-tu ?',
    },
  },
  SAVE_QNA_ANSWER: {
    en: { title: 'A new answer', body: '{nickname} has answered your question.' },
    ko: { title: '새로운 답변', body: '{nickname}님이 질문에 답변했어요.' },
    ja: { title: '新しい答え', body: '{nickname}さんが質問に答えました。' },
    tw: { title: '新的回答', body: '{nickname}回答了你們的問題。' },
    es: { title: 'Una respuesta nueva', body: '{nickname} ha respondido a vuestra pregunta.' },
    de: { title: 'Eine neue Antwort', body: '{nickname} hat eure Frage beantwortet.' },
    fr: { title: 'Une nouvelle réponse', body: '{nickname} a répondu à votre question.' },
  },
  EDIT_QNA_ANSWER: {
    en: { title: 'A second thought', body: '{nickname} has changed an answer.' },
    ko: { title: '다시 생각해 봤대요', body: '{nickname}님이 답변을 고쳤어요.' },
    ja: { title: '答えが変わりました', body: '{nickname}さんが答えを書き直しました。' },
    tw: { title: '想了想，又改了', body: '{nickname}改了回答。' },
    es: { title: 'Se lo ha pensado mejor', body: '{nickname} ha cambiado una respuesta.' },
    de: { title: 'Noch einmal überlegt', body: '{nickname} hat eine Antwort geändert.' },
    fr: { title: 'Après réflexion', body: '{nickname} a modifié une réponse.' },
  },
  FORK_QNA_ANSWER: {
    en: { title: 'Nudge, nudge!', body: '{nickname} is curious about your answer.' },
    ko: { title: '콕콕!', body: '{nickname}님이 답변을 궁금해해요.' },
    ja: { title: 'つんつん！', body: '{nickname}さんが答えを待っています。' },
    tw: { title: '戳一下！', body: '{nickname}好想看你的回答。' },
    es: { title: '¡Toc, toc!', body: '{nickname} tiene curiosidad por tu respuesta.' },
    de: { title: 'Stups!', body: '{nickname} ist neugierig auf deine Antwort.' },
    fr: { title: 'Coucou !', body: '{nickname} attend ta réponse avec curiosité.' },
  },
  CREATE_QNA_COMMENT: {
    en: { title: '{nickname} wrote a comment', body: '{qnaCommentText}' },
    ko: { title: '{nickname}님이 댓글을 남겼어요', body: '{qnaCommentText}' },
    ja: { title: '{nickname}さんがコメントしました', body: '{qnaCommentText}' },
    tw: { title: '{nickname}留言了', body: '{qnaCommentText}' },
    es: { title: '{nickname} ha escrito un comentario', body: '{qnaCommentText}' },
    de: { title: '{nickname} hat kommentiert', body: '{qnaCommentText}' },
    fr: { title: '{nickname} a laissé un commentaire', body: '{qnaCommentText}' },
  },
  PAIRLO_TIME: {
    en: { title: 'It’s Pairlo Time', body: 'Nubbit is waiting for you two with a question.' },
    ko: { title: '페어로 타임이에요', body: '너빗이 질문을 들고 두 사람을 기다려요.' },
    ja: { title: 'ペアロタイムです', body: 'ナビットが質問を持ってふたりを待っています。' },
    tw: { title: 'Pairlo 時間到了', body: '納比帶著問題在等你們喔。' },
    es: { title: 'Es la hora Pairlo', body: 'Nubbit os espera con una pregunta.' },
    de: { title: 'Es ist Pairlo-Zeit', body: 'Nubbit wartet mit einer Frage auf euch beide.' },
    fr: { title: 'C’est l’heure Pairlo', body: 'Nubbit vous attend avec une question.' },
  },
  INIT_PAIRLO_TIME: {
    en: {
      title: 'Your Pairlo Time is set',
      body: '{nickname} has chosen when your questions come.',
    },
    ko: { title: '페어로 타임이 정해졌어요', body: '{nickname}님이 질문 받을 시간을 골랐어요.' },
    ja: {
      title: 'ペアロタイムが決まりました',
      body: '{nickname}さんが質問の届く時間を選びました。',
    },
    tw: { title: 'Pairlo 時間設定好了', body: '{nickname}選好了送問題來的時間。' },
    es: {
      title: 'Ya tenéis hora Pairlo',
      body: '{nickname} ha elegido cuándo llegan las preguntas.',
    },
    de: {
      title: 'Eure Pairlo-Zeit steht fest',
      body: '{nickname} hat gewählt, wann eure Fragen kommen.',
    },
    fr: {
      title: 'Votre heure Pairlo est fixée',
      body: '{nickname} a choisi l’heure de vos questions.',
    },
  },
} satisfies Record<string, Record<Language, Push>>;

/** One line of the alarm list each, named as the API names its kinds. */
export const histories = {
  ConnectCoupleHistorySubset: {
    en: 'You two are connected.',
    ko: '두 사람이 연결됐어요.',
    ja: 'ふたりがつながりました。',
    tw: '你們配對成功了。',
    es: 'Ya hay conexión en la pareja.',
    de: 'Ihr seid jetzt verbunden.',
    fr: 'Votre lien est noué.',
  },
  InitPairloTimeSubset: {
    en: '{nickname} has set your Pairlo Time.',
    ko: '{nickname}님이 페어로 타임을 정했어요.',
    ja: '{nickname}さんがペアロタイムを決めました。',
    tw: '{nickname}設定了 Pairlo 時間。',
    es: '{nickname} ha elegido vuestra hora Pairlo.',
    de: '{nickname} hat eure Pairlo-Zeit festgelegt.',
    fr: '{nickname} a choisi votre heure Pairlo.',
  },
  EvolvePetHistorySubset: {
    en: 'Nubbit has grown!',
    ko: '너빗이 자랐어요!',
    ja: 'ナビットが成長しました！',
    tw: '納比長大了！',
    es: '¡Nubbit ha crecido!',
    de: 'Nubbit ist gewachsen!',
    fr: 'Nubbit a grandi !',
  },
  CreateNextQnaHistorySubset: {
    en: '{nickname} has opened question #{number}.',
    ko: '{nickname}님이 {number}번째 질문을 열었어요.',
    ja: '{nickname}さんが{number}番目の質問を開きました。',
    tw: '{nickname}打開了第 {number} 個問題。',
    es: '{nickname} ha abierto la pregunta #{number}.',
    de: '{nickname} hat Frage #{number} geöffnet.',
    fr: '{nickname} a ouvert la question #{number}.',
  },
  SaveQnaAnswerHistorySubset: {
    en: '{nickname} has answered question #{number}.',
    ko: '{nickname}님이 {number}번째 질문에 답변했어요.',
    ja: '{nickname}さんが{number}番目の質問に答えました。',
    tw: '{nickname}回答了第 {number} 個問題。',
    es: '{nickname} ha respondido a la pregunta #{number}.',
    de: '{nickname} hat Frage #{number} beantwortet.',
    fr: '{nickname} a répondu à la question #{number}.',
  },
  CreateQnaCommentHistorySubset: {
    en: '{nickname} has commented on question #{number}.',
    ko: '{nickname}님이 {number}번째 질문에 댓글을 남겼어요.',
    ja: '{nickname}さんが{number}番目の質問にコメントしました。',
    tw: '{nickname}在第 {number} 個問題留言了。',
    es: '{nickname} ha comentado la pregunta #{number}.',
    de: '{nickname} hat Frage #{number} kommentiert.',
    fr: '{nickname} a commenté la question #{number}.',
  },
  NamingPetHistorySubset: {
    en: '{nickname} has named Nubbit {petName}Nub.',
    ko: '{nickname}님이 {petName}넙이라는 이름을 지어 줬어요.',
    ja: '{nickname}さんがナビットを{petName}ナブと名づけました。',
    tw: '{nickname}幫納比取名叫{petName}納比。',
    es: '{nickname} ha llamado {petName}Nub a Nubbit.',
    de: '{nickname} hat Nubbit {petName}Nub genannt.',
    fr: '{nickname} a appelé Nubbit {petName}Nub.',
  },
  ChangePetNameHistorySubset: {
    en: '{nickname} has renamed Nubbit: {petName}Nub.',
    ko: '{nickname}님이 이름을 {petName}넙으로 바꿨어요.',
    ja: '{nickname}さんが名前を{petName}ナブに変えました。',
    tw: '{nickname}幫納比改名叫{petName}納比。',
    es: '{nickname} ha cambiado el nombre de Nubbit: {petName}Nub.',
    de: '{nickname} hat Nubbit umbenannt: {petName}Nub.',
    fr: '{nickname} a rebaptisé Nubbit : {petName}Nub.',
  },
} satisfies Record<string, Record<Language, string>>;
