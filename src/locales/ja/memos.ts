/*
 * Supplies the Japanese text for the pet's diary, saved memos and timed letters, checked key by
 * key against the English table.
 */
import type { memos as english } from '#/locales/en/memos';

/**
 * In newDiaryDesc, section is the chapter just completed, not the one that opened: 3 gives 第3章 in
 * both title and body. textWithPet adds ナブ straight after petName, while text uses the default
 * ナビット. The angle brackets in confirmDesc2 are wording that quotes an event name.
 */
export const memos: typeof english = {
  sp1201: {
    spoilerTitle: '続きは、また今度…',
    spoilerDesc: 'ナビットが続きを書いています。',
    newDiaryTitle: '第{{section}}章、完成！',
    newDiaryDesc:
      '日記の第{{section}}章がそろいました。\n新しい章も開きました。\n次の日記ものぞいてみましょう！',
  },
  sp1202: {
    text: 'かきかき…\nナビットが日記を書いています。',
    textWithPet: 'かきかき…\n{{petName}}ナブが日記を書いています。',
  },
  sp1203: {
    title: 'ナビットの日記',
    mainEmpty: 'ここはまだ白いままです。\n次を楽しみにしましょう！',
    mainNormal: '新しい日記を見つけました！',
    mainLvUp2: 'この日記、前にも見ましたね？\nナビットがかわいくしてくれました！',
    mainUniq: 'わあ、この日記は\nとても特別な日記になりました！',
    buttonLeft: '共有する',
    buttonRightSet: 'ホームに飾る',
    buttonRightClear: 'ホームから外す',
  },
  sp1205: {
    emptyDescription: '小石を集めて、\nナビットの日記をのぞきましょう！\n日記はお店にあります。',
  },
  sp1301: {
    button: 'お店へ行く',
    empty: 'まだ何もありません。',
  },
  sp1303: {
    memoPlaceholder: '伝えたいことを書いてください',
    popupTitle: 'メモを保存しますか？',
    popupBody: '保存すると、書き直せません。\nこのままでいいですか？',
    popupConfirm: '保存',
    popupCancel: '書き直す',
  },
  sp1304: {
    displayHome: 'ホームに飾る',
    removeHome: 'ホームから外す',
    removeMemo: 'このメモを本当に削除しますか？',
    removeMemoConfirm: 'はい',
    removeMemoCancel: 'いいえ',
  },
  timeCapsule: {
    featureTitle: 'かたつむり便',
    confirmDesc1: '時間が来ると、手紙が読めます。',
    confirmDesc2: 'この便せんは、<年末の手紙>イベントのものです。',
  },
};
