/*
 * Holds the pushes for entries that a partner adds to the Kinlog, changes or deletes. The title
 * names the one who acted and the body is `{entry}` alone, without words around it, so it needs no
 * translation here. An entry that is a photo is named by `photoTexts` from ../kinlog.ts instead.
 * Keys are kept exact by `satisfies`, as messages.ts reads the event names from them.
 */
import type { Histories, Pushes } from './types.ts';

/** `{entry}` is what the entry says. */
export const pushes = {
  CREATE_KINLOG_DIARY: {
    en: { title: '{nickname} has added to your Kinlog', body: '{entry}' },
    ko: { title: '{nickname}님이 킨로그에 기록을 남겼어요', body: '{entry}' },
    ja: { title: '{nickname}さんがキンログに書きました', body: '{entry}' },
    tw: { title: '{nickname}在 Kinlog 寫下了新的一則', body: '{entry}' },
    es: { title: '{nickname} ha escrito en vuestro Kinlog', body: '{entry}' },
    de: { title: '{nickname} hat etwas in euer Kinlog geschrieben', body: '{entry}' },
    fr: { title: '{nickname} a écrit dans votre Kinlog', body: '{entry}' },
  },
  UPDATE_KINLOG_DIARY: {
    en: { title: '{nickname} has changed an entry in your Kinlog', body: '{entry}' },
    ko: { title: '{nickname}님이 킨로그 기록을 바꿨어요', body: '{entry}' },
    ja: { title: '{nickname}さんがキンログの内容を変えました', body: '{entry}' },
    tw: { title: '{nickname}修改了 Kinlog 的一則紀錄', body: '{entry}' },
    es: { title: '{nickname} ha cambiado algo en vuestro Kinlog', body: '{entry}' },
    de: { title: '{nickname} hat etwas in eurem Kinlog geändert', body: '{entry}' },
    fr: { title: '{nickname} a modifié votre Kinlog', body: '{entry}' },
  },
  DELETE_KINLOG_DIARY: {
    en: { title: '{nickname} has deleted an entry from your Kinlog', body: '{entry}' },
    ko: { title: '{nickname}님이 킨로그 기록을 지웠어요', body: '{entry}' },
    ja: { title: '{nickname}さんがキンログから消しました', body: '{entry}' },
    tw: { title: '{nickname}刪除了 Kinlog 的一則紀錄', body: '{entry}' },
    es: { title: '{nickname} ha borrado algo de vuestro Kinlog', body: '{entry}' },
    de: { title: '{nickname} hat etwas aus eurem Kinlog gelöscht', body: '{entry}' },
    fr: { title: '{nickname} a effacé une entrée de votre Kinlog', body: '{entry}' },
  },
} satisfies Pushes;

/**
 * Nothing about entries goes into the alarm list; the empty object is there for the spread in
 * messages.ts.
 */
export const histories = {} satisfies Histories;
