/*
 * Holds the pet's letters in seven languages, each with the number of days after which it opens.
 * The texts speak of these delays: the first says that it arrived at once and that the next one
 * takes a week, and the second looks back on that week. Whoever changes a delay has to change the
 * words in each language too. `{petName}` is a slot for the pet's name.
 */
import type { Language } from '../domains/caller.ts';

/**
 * Delays run from the same start, not from the letter before: 0 opens as soon as the two are
 * connected, 7 a week after that, whenever the first was read.
 */
type Letter = {
  /** Counted from the moment in which the two connect. */
  opensAfterDays: number;
  /**
   * Line breaks in the template strings are part of the letter, so the lines after the first start
   * at the margin; indenting them would put spaces on the sheet. Blank lines take up room as well.
   * The first English letter wraps to 1 + 3 + 2 + 1 + 1 lines of text with 4 blank ones between,
   * which makes exactly 12, so it can't grow by another line.
   */
  text: Record<Language, string>;
};

/** The pet's letters to its couple. A sheet has room for 12 lines of 43 letters, or of 21 wide ones. */
export const letters: Letter[] = [
  {
    opensAfterDays: 0,
    text: {
      en: `Dear you two,

a snail brought you this letter. It set off when you found each other and was here at once. It’s still out of breath.

I’m the egg in your room. I can’t do much yet, but I’m a good listener.

Your {petName}

P.S. My next letter takes a week.`,
      ko: `두 사람에게

이 편지는 달팽이가 가져왔어요. 둘이 만난 순간에 출발해서 바로 도착했대요. 아직도 숨을 헐떡여요.

저는 방에 있는 알이에요. 할 줄 아는 건 아직 별로 없지만, 얘기는 잘 들어요.

{petName} 드림

추신. 다음 편지는 일주일 걸려요.`,
      ja: `ふたりへ

この手紙は、かたつむりが運んできました。ふたりが出会ったときに出発して、すぐに着いたそうです。まだ息を切らしています。

わたしは、お部屋のたまごです。できることはまだ少ないけれど、話を聞くのは得意です。

{petName}より

追伸　次の手紙は一週間かかります。`,
      tw: `給你們倆：

這封信是蝸牛送來的。你們找到彼此的時候牠就出發，一下子就到了，到現在還在喘。

我是房間裡的那顆蛋。會的事還不多，不過很會聽人說話。

{petName}

附註：下一封信要走一個星期。`,
      es: `Para vosotros dos:

Esta carta la ha traído un caracol. Salió cuando os encontrasteis y llegó enseguida. Todavía está sin aliento.

Yo soy el huevo de vuestra habitación. Aún no sé hacer gran cosa, pero escucho muy bien.

Vuestro {petName}

P. D.: Mi próxima carta tarda una semana.`,
      de: `Ihr zwei Lieben,

diesen Brief hat eine Schnecke gebracht. Sie kroch los, als ihr euch gefunden habt, und war sofort da. Sie schnauft noch.

Ich bin das Ei in eurem Zimmer. Viel kann ich noch nicht, aber gut zuhören.

Euer {petName}

PS: Mein nächster Brief braucht eine Woche.`,
      fr: `À vous deux,

C’est un escargot qui a apporté cette lettre. Il est parti quand vous vous êtes rencontrés, et il est arrivé aussitôt. Il en est encore essoufflé.

Moi, je suis l’œuf dans votre chambre. Je ne sais pas faire grand-chose, mais j’écoute très bien.

Votre {petName}

P.-S. Ma prochaine lettre mettra une semaine.`,
    },
  },
  {
    opensAfterDays: 7,
    text: {
      en: `Dear you two,

when I wrote this, I had known you for a minute. You’ve had a week since, so you know more than I do.

If you’ve laughed, tell me why. If you’ve argued: our bowl has room for two spoons.

I’m glad that you’re both still here.

Your {petName}`,
      ko: `두 사람에게

이 편지를 쓸 때 저는 두 사람을 안 지 일 분밖에 안 됐어요. 그 뒤로 일주일이 지났으니, 이제 저보다 많이 알겠네요.

웃은 일이 있으면 저한테도 들려주세요. 다퉜다면, 우리 그릇에는 숟가락이 두 개 들어가요.

둘 다 아직 여기 있어서 좋아요.

{petName} 드림`,
      ja: `ふたりへ

これを書いたとき、わたしはふたりを知って一分でした。今はふたりのほうが物知りです。

笑ったことがあれば、わたしにも教えてください。けんかをしたなら、うちのお皿にはスプーンが二本入ります。

ふたりともまだここにいて、うれしいです。

{petName}より`,
      tw: `給你們倆：

寫這封信的時候，我才認識你們一分鐘。後來過了一個星期，你們現在知道的比我多了。

要是有好笑的事，也說給我聽。要是吵架了，我們的碗放得下兩支湯匙。

你們倆都還在，真好。

{petName}`,
      es: `Para vosotros dos:

Cuando escribí esto, os conocía desde hacía un minuto. Desde entonces ha pasado una semana, así que ya sabéis más que yo.

¿Os habéis reído? Contádmelo. ¿O discutido? En nuestro cuenco caben dos cucharas.

Me alegra que sigáis aquí los dos.

Vuestro {petName}`,
      de: `Ihr zwei Lieben,

als ich das schrieb, kannte ich euch seit einer Minute. Danach hattet ihr eine Woche, also wisst ihr jetzt mehr als ich.

Habt ihr gelacht? Erzählt mir, worüber. Gab es Streit? In die Schüssel passen zwei Löffel.

Schön, dass ihr beide noch da seid.

Euer {petName}`,
      fr: `À vous deux,

Quand j’ai écrit ceci, je vous connaissais depuis une minute. Depuis, une semaine a passé : vous en savez donc plus que moi.

Vous avez ri ? Racontez-moi. Vous êtes fâchés ? Notre bol a de la place pour deux cuillères.

Quel bonheur que vous soyez encore là.

Votre {petName}`,
    },
  },
];
