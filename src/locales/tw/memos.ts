import type { memos as english } from '#/locales/en/memos';

export const memos: typeof english = {
  sp1201: {
    spoilerTitle: '未完待續…',
    spoilerDesc: '納比正在努力寫日記…',
    newDiaryTitle: '第 {{section}} 章完成！',
    newDiaryDesc: '日記第 {{section}} 章收集完了，\n新的一章也打開了。\n快去翻下一頁吧！',
  },
  sp1202: {
    text: '塗塗寫寫…\n納比正在寫新的日記。',
    textWithPet: '塗塗寫寫…\n{{petName}}納比正在寫新的日記。',
  },
  sp1203: {
    title: '納比日記',
    mainEmpty: '這一頁還是空白的。\n下次再來看看吧！',
    mainNormal: '找到新的一頁了！',
    mainLvUp2: '又是這一頁？\n納比把它變漂亮了！',
    mainUniq: '哇，這一頁\n變得好特別！',
    buttonLeft: '分享',
    buttonRightSet: '放到首頁',
    buttonRightClear: '從首頁拿下',
  },
  sp1205: {
    emptyDescription: '存點小石頭，\n翻開納比日記吧！\n日記在商店就買得到。',
  },
  sp1301: {
    button: '去商店',
    empty: '這裡還空空的。',
  },
  sp1303: {
    memoPlaceholder: '想說什麼呢？',
    popupTitle: '要存下這張小紙條嗎？',
    popupBody: '存了就不能再改。\n這樣可以嗎？',
    popupConfirm: '儲存',
    popupCancel: '再改改',
  },
  sp1304: {
    displayHome: '放到首頁',
    removeHome: '從首頁拿下',
    removeMemo: '真的要刪除這張小紙條嗎？',
    removeMemoConfirm: '刪除',
    removeMemoCancel: '先留著',
  },
  timeCapsule: {
    featureTitle: '蝸牛信',
    confirmDesc1: '時間一到，就能讀這封信。',
    confirmDesc2: '這是 <年末書信> 活動的限定信紙。',
  },
};
