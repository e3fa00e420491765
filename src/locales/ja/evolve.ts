/*
 * Holds what the pet says as it grows, in Japanese, sorted by group and then by stage number. The
 * table is a namespace of its own, `evolve`, which isn't among those loaded at the start, so a
 * page has to wait for `loadNamespaces('evolve')` before it looks up a text. A key then names the
 * namespace, group, stage and text, as in `evolve:CA.3.currentTitle`. The stage numbers work in
 * such a path because JavaScript keeps number keys as strings.
 */
import type english from '#/locales/en/evolve';

/**
 * `upgradeTitle` and `upgradeMessage` tell of reaching a stage, and `currentTitle` is the pet's
 * own line while it is there, looking ahead to the next. So `CE.0`, where nothing has been reached
 * yet, has only `currentTitle`, and stage 7, the last of the other groups, has none. In `CA`,
 * stage 3 announces a child who keeps a diary, then the pet says the diary is full and its shoes
 * are small. Code that walks the stages has to allow for these gaps at both ends.
 */
const ja: typeof english = {
  CE: {
    0: { currentTitle: 'コンコン…中で何か動いてる！' },
    1: {
      currentTitle: 'せまくなってきた。大きくなるかも！',
      upgradeTitle: 'たまごがゆれました！',
      upgradeMessage: 'ふたりの最初の答えで温まりました。<>だれかが聞いているみたい。',
    },
    2: {
      currentTitle: 'もう立てるよ！ふたりはどこ？',
      upgradeTitle: 'ちいさな足がふたつ！ 🐣',
      upgradeMessage: 'からから足が出てきました。<>たまごがよちよち歩きます。',
    },
    3: {
      currentTitle: '光が入ってきた。ふたりなの？',
      upgradeTitle: 'からにひびが！ 💚',
      upgradeMessage: '中からだれかがノックしています。<>おはなしを続けてね！',
    },
    4: {
      currentTitle: 'あとひと押しで、会えるよ！',
      upgradeTitle: 'いないいないばあ！もうすぐ！',
      upgradeMessage: 'ナビットがふたを持ち上げました。<>どんな子でしょう？',
    },
  },
  CA: {
    0: {
      currentTitle: 'からを片づけたよ。次はなあに？',
      upgradeTitle: 'やさしいナビット誕生',
      upgradeMessage: 'からをきちんとたたんで、<>ふたりにおじぎをしました。',
    },
    1: {
      currentTitle: '歩数を数えたよ。もっと大きく歩く！',
      upgradeTitle: '赤ちゃんナブの第一歩',
      upgradeMessage: 'そっと、一歩ずつ。<>ふたりの腕の中へ。',
    },
    2: {
      currentTitle: 'クッキー残したよ。大きくなっていい？',
      upgradeTitle: '分けっこ好きなちびナブ',
      upgradeMessage: '半分はこっち、半分はそっち。<>かけらはナビットのぶん。',
    },
    3: {
      currentTitle: '日記帳がいっぱい。くつも小さいよ！',
      upgradeTitle: '日記をつけるこどもナブ',
      upgradeMessage: 'どのページにも、<>ふたりが話したことが書いてあります。',
    },
    4: {
      currentTitle: '今週の予定に「成長」があるんだ！',
      upgradeTitle: '遅刻しない学生ナブ',
      upgradeMessage: '前の晩にかばんを用意。<>ふたりの写真も入っています。',
    },
    5: {
      currentTitle: 'すねてない。考えながら育ってるの。',
      upgradeTitle: '詩を書く思春期ナブ',
      upgradeMessage: 'だれも読んではいけません。<>ひとつはふたりの詩です。',
    },
    6: {
      currentTitle: '準備できたよ。ふたりとも見てくれる？',
      upgradeTitle: '気くばり上手な青年ナブ',
      upgradeMessage: '記念日はぜんぶ覚えていて、<>マフラーも忘れません。',
    },
    7: {
      upgradeTitle: '世界一やさしいナビット',
      upgradeMessage: '心をそっと抱きしめる方法を、<>ふたりから学びました。',
    },
  },
  CB: {
    0: {
      currentTitle: '部屋はぜんぶ見たよ。もっと見たい！',
      upgradeTitle: 'わんぱくナビット誕生',
      upgradeMessage: 'からをぽーんと投げて、<>もう探検に出かけました。',
    },
    1: {
      currentTitle: '歩くのはたいくつ。飛びたいな！',
      upgradeTitle: 'だれより速い赤ちゃんナブ',
      upgradeMessage: 'いま、まばたきしたでしょ？<>たんすの上を見てごらん。',
    },
    2: {
      currentTitle: 'これ押したらどうなる？見てみる？',
      upgradeTitle: '質問だらけのちびナブ',
      upgradeMessage: 'なんで？それはなんで？どうして？<>ふたりなら気持ちがわかるはず。',
    },
    3: {
      currentTitle: 'ロケット完成！あとは乗るだけ！',
      upgradeTitle: '何か作るこどもナブ',
      upgradeMessage: '必要なのは、まくらとスプーン3本。<>それと、ふたりです。',
    },
    4: {
      currentTitle: '近道で新しい自分を見つけたよ！',
      upgradeTitle: '近道を知る学生ナブ',
      upgradeMessage: '1時間よけいにかかるけど、<>途中にアヒルがいます。',
    },
    5: {
      currentTitle: '決まり？もっといい考えがあるよ！',
      upgradeTitle: 'バンドを組む思春期ナブ',
      upgradeMessage: 'おなべを元気にたたきます。<>歌はぜんぶ、ふたりの歌。',
    },
    6: {
      currentTitle: '世界って大きい。すぐ追いつくよ！',
      upgradeTitle: 'リュックを背負う青年ナブ',
      upgradeMessage: '遠くへ行っても夕ごはんには帰宅。<>貝がらをひとつずつおみやげに。',
    },
    7: {
      upgradeTitle: '世界一自由なナビット',
      upgradeMessage: '待っていてくれる人が家だと、<>ふたりから学びました。',
    },
  },
  CO: {
    0: {
      currentTitle: 'やあ、やあ！もっと大きくなれる？',
      upgradeTitle: '明るいナビット誕生',
      upgradeMessage: '立つより先に笑いだしました。<>ふたりもつられて笑顔に。',
    },
    1: {
      currentTitle: '足しか抱っこできない。長い腕がほしい！',
      upgradeTitle: '抱きつき赤ちゃんナブ',
      upgradeMessage: 'いすも、ランプも、植木も。<>次はふたりの番です。',
    },
    2: {
      currentTitle: 'ここでいちばん強いよ。育つの見る？',
      upgradeTitle: 'ひとりでできるちびナブ',
      upgradeMessage: 'セーターはうしろ前だけど、<>笑顔はばっちり。',
    },
    3: {
      currentTitle: 'みんな友だち！もっと大きくなるよ。',
      upgradeTitle: '友だちいっぱいこどもナブ',
      upgradeMessage: '町じゅうのみんなを招いて、<>ふたりの話をしました。',
    },
    4: {
      currentTitle: '勝ったよ！ケーキを食べただけだけど。',
      upgradeTitle: 'チームを率いる学生ナブ',
      upgradeMessage: 'ベンチに残る子はいません。<>ケーキは両チームのぶん。',
    },
    5: {
      currentTitle: 'できるかな。ふたりは信じてくれる？',
      upgradeTitle: '恋する思春期ナブ',
      upgradeMessage: '人生に、ピザに、<>それからふたりにも少しだけ。',
    },
    6: {
      currentTitle: 'ふたりとも手をつないで。行くよ！',
      upgradeTitle: '荷物を持つ青年ナブ',
      upgradeMessage: 'かばんぜんぶと、ふたりも乗せて。<>ちょっとゆれるだけです。',
    },
    7: {
      upgradeTitle: '世界一あたたかいナビット',
      upgradeMessage: '大きな心にはみんなの席があると、<>ふたりから学びました。',
    },
  },
  CAB: {
    0: {
      currentTitle: '大きな自分を夢で見たよ。見てみる？',
      upgradeTitle: '夢見るナビット誕生',
      upgradeMessage: 'ふたりを見て、星を見ます。<>前から知っていたみたいに。',
    },
    1: {
      currentTitle: '月がひみつを教えてくれた。育つ話。',
      upgradeTitle: '月と話す赤ちゃんナブ',
      upgradeMessage: '月は答えません。<>でも、答えたんだそうです。',
    },
    2: {
      currentTitle: 'ねこに左のくつをはかせた。準備完了。',
      upgradeTitle: '空気に描くちびナブ',
      upgradeMessage: '絵が見えませんか？<>まんなかに、ふたりがいるのに。',
    },
    3: {
      currentTitle: '最後のページに「育て！」ってあった。',
      upgradeTitle: 'ことばを作るこどもナブ',
      upgradeMessage: '「ぬくぬく」が40種類、<>ふたりを表すことばがひとつ。',
    },
    4: {
      currentTitle: '2たす2は「いっしょ」。合ってる？',
      upgradeTitle: '答えが独特な学生ナブ',
      upgradeMessage: '先生はしばらく考えて、<>星をひとつくれました。',
    },
    5: {
      currentTitle: 'こっちでもあり、あっちでもあるんだ。',
      upgradeTitle: '夜ふかしの思春期ナブ',
      upgradeMessage: '星をやさしい順に並べました。<>いちばん上がふたりの星。',
    },
    6: {
      currentTitle: '結末は知ってるけど、見においでよ！',
      upgradeTitle: '小さな劇場の青年ナブ',
      upgradeMessage: '毎晩、最前列にふたつの席。<>今夜はふたりの物語です。',
    },
    7: {
      upgradeTitle: '世界一かしこいナビット',
      upgradeMessage: '半分ずつでひとつの世界になると、<>ふたりから学びました。',
    },
  },
};

/**
 * The backend's `read` takes the texts from the module's `default`, so this has to stay the
 * default export, unlike the named ones of the smaller text modules. Every `upgradeMessage` above
 * carries one "<>" between its two halves. i18next gives it no meaning and hands it on as it is,
 * so a new message needs the mark too, or it will differ from the rest for whoever displays it. In
 * the four groups that run to stage 7, the titles say "ナビット" at 0 and 7 and "ナブ" in between.
 */
export default ja;
