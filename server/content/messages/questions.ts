/*
 * Words what happens around a question: one partner opens it, answers it, rewrites an answer or
 * nudges the other for one. The pushes are written for the partner of the user who acted, so when
 * Jun answers, Mina is told. Opening and answering also leave a line in the alarm list, while
 * rewriting and nudging have a push alone.
 */
import type { Histories, Pushes } from './types.ts';

/**
 * English “your” hides a difference that the translations must keep. The question belongs to both,
 * so SAVE_QNA_ANSWER has “eure Frage” and “votre question”; the answer asked for is the reader's
 * own, so CREATE_NEXT_QNA and FORK_QNA_ANSWER speak to one person, as in “deine Antwort”.
 */
export const pushes = {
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
} satisfies Pushes;

/**
 * {number} counts the couple's questions, the first being the one they start with, so the one
 * opened on the second day gives “Jun has opened question #2.” The # is plain text and not part of
 * the placeholder; Korean, Japanese and Chinese put their own counting words around the number
 * instead.
 */
export const histories = {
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
} satisfies Histories;
