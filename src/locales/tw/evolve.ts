import type english from '#/locales/en/evolve';

const tw: typeof english = {
  CE: {
    0: { currentTitle: '叩叩…裡面有東西在動！' },
    1: {
      currentTitle: '有點擠了，我好像在長大！',
      upgradeTitle: '蛋晃了一下！',
      upgradeMessage: '你們最初的回答溫暖了它，<>裡面有誰正在偷聽呢。',
    },
    2: {
      currentTitle: '我站得起來了！你們在哪裡？',
      upgradeTitle: '兩隻小腳丫！🐣',
      upgradeMessage: '小腳從蛋殼裡伸出來，<>蛋開始散步了。',
    },
    3: {
      currentTitle: '有光透進來了，是你們嗎？',
      upgradeTitle: '蛋殼裂了一條縫！💚',
      upgradeMessage: '裡面有誰在敲門，<>你們倆繼續聊吧！',
    },
    4: {
      currentTitle: '再用力一次，就能見到你們了！',
      upgradeTitle: '躲貓貓！快要孵出來了！',
      upgradeMessage: '納比把蓋子掀起來了，<>牠會是什麼樣的孩子呢？',
    },
  },
  CA: {
    0: {
      currentTitle: '蛋殼收好了，接下來呢？',
      upgradeTitle: '溫柔的納比誕生了',
      upgradeMessage: '牠把蛋殼整齊收好，<>向你們倆鞠了個躬。',
    },
    1: {
      currentTitle: '步數我數好了，想跨更大步！',
      upgradeTitle: '寶寶納比的第一步',
      upgradeMessage: '小心翼翼，一步一步，<>走進你們的懷裡。',
    },
    2: {
      currentTitle: '餅乾留給你們了，可以長大了嗎？',
      upgradeTitle: '什麼都分享的小小納比',
      upgradeMessage: '一半給你，一半給你，<>餅乾屑是納比的。',
    },
    3: {
      currentTitle: '日記寫滿了，鞋子也變小了！',
      upgradeTitle: '愛寫日記的小朋友納比',
      upgradeMessage: '每一頁都寫著<>你們告訴彼此的事。',
    },
    4: {
      currentTitle: '這週的計畫表上有「長大」喔！',
      upgradeTitle: '從不遲到的學生納比',
      upgradeMessage: '前一晚就收好書包，<>裡面放著你們的照片。',
    },
    5: {
      currentTitle: '我沒有鬧脾氣，我在想事情和長大。',
      upgradeTitle: '會寫詩的青少年納比',
      upgradeMessage: '誰都不准看，<>其中一首寫的是你們。',
    },
    6: {
      currentTitle: '我準備好了，你們會一起看嗎？',
      upgradeTitle: '貼心的青年納比',
      upgradeMessage: '每個紀念日都記得，<>也不會忘了幫你們帶圍巾。',
    },
    7: {
      upgradeTitle: '最溫柔的大人納比',
      upgradeMessage: '牠從你們身上學會，<>怎麼輕輕捧著一顆心。',
    },
  },
  CB: {
    0: {
      currentTitle: '房間我都逛完了，還要更多！',
      upgradeTitle: '活潑的納比誕生了',
      upgradeMessage: '牠把蛋殼往上一拋，<>馬上出發去探險。',
    },
    1: {
      currentTitle: '走路好無聊，我想飛！',
      upgradeTitle: '比誰都快的寶寶納比',
      upgradeMessage: '你剛剛眨眼了吧？<>看看櫃子上面。',
    },
    2: {
      currentTitle: '按下這個會怎樣？要看嗎？',
      upgradeTitle: '問題很多的小小納比',
      upgradeMessage: '為什麼？那又為什麼？<>這種心情，你們最懂了。',
    },
    3: {
      currentTitle: '火箭蓋好了，只差坐進去！',
      upgradeTitle: '正在蓋東西的小朋友納比',
      upgradeMessage: '需要你們的枕頭、三支湯匙，<>還要你們倆一起坐上來。',
    },
    4: {
      currentTitle: '我走了捷徑，遇見新的自己！',
      upgradeTitle: '知道捷徑的學生納比',
      upgradeMessage: '雖然要多花一個小時，<>可是路上有鴨子。',
    },
    5: {
      currentTitle: '規則？我有更好的點子，看著！',
      upgradeTitle: '組樂團的青少年納比',
      upgradeMessage: '牠大聲敲著鍋子，<>每首歌都是你們的。',
    },
    6: {
      currentTitle: '世界很大，我也快變大了！',
      upgradeTitle: '背起背包的青年納比',
      upgradeMessage: '走得再遠，晚餐前都會回家，<>還帶貝殼給你們，一人一個。',
    },
    7: {
      upgradeTitle: '最自由的大人納比',
      upgradeMessage: '牠從你們身上學會，<>有人等著的地方就是家。',
    },
  },
  CO: {
    0: {
      currentTitle: '哈囉哈囉！我還會再變大嗎？',
      upgradeTitle: '開朗的納比誕生了',
      upgradeMessage: '還不會站就先笑了，<>你們也忍不住跟著笑。',
    },
    1: {
      currentTitle: '我只抱得到腿，手再長一點吧！',
      upgradeTitle: '什麼都抱的寶寶納比',
      upgradeMessage: '椅子、檯燈、盆栽，<>現在輪到你們了。',
    },
    2: {
      currentTitle: '我是這裡最強的，想看我長大嗎？',
      upgradeTitle: '什麼都自己來的小小納比',
      upgradeMessage: '毛衣前後穿反了，<>笑容卻剛剛好。',
    },
    3: {
      currentTitle: '大家都是我的朋友！我還要更大。',
      upgradeTitle: '到處交朋友的小朋友納比',
      upgradeMessage: '牠邀請了整條街的人，<>把你們的事說給大家聽。',
    },
    4: {
      currentTitle: '我們贏了！好吧，是吃了蛋糕。',
      upgradeTitle: '當隊長的學生納比',
      upgradeMessage: '沒有人坐冷板凳，<>兩隊都有蛋糕吃。',
    },
    5: {
      currentTitle: '我可以吧？你們相信我，對吧？',
      upgradeTitle: '戀愛中的青少年納比',
      upgradeMessage: '愛上生活，愛上披薩，<>也有一點點愛上你們。',
    },
    6: {
      currentTitle: '你們都牽好我的手，出發囉！',
      upgradeTitle: '幫忙提行李的青年納比',
      upgradeMessage: '全部的行李，上面再坐你們倆，<>只是看起來有點晃而已。',
    },
    7: {
      upgradeTitle: '最溫暖的大人納比',
      upgradeMessage: '牠從你們身上學會，<>心夠大，就裝得下每一個人。',
    },
  },
  CAB: {
    0: {
      currentTitle: '我夢見更大的自己，要看看嗎？',
      upgradeTitle: '愛作夢的納比誕生了',
      upgradeMessage: '牠看看你們，又看看星星，<>好像早就認識了一樣。',
    },
    1: {
      currentTitle: '月亮告訴我一個長大的祕密。',
      upgradeTitle: '和月亮說話的寶寶納比',
      upgradeMessage: '月亮沒有回答，<>可是牠說有。',
    },
    2: {
      currentTitle: '左腳的鞋給貓穿了，我準備好了。',
      upgradeTitle: '在空中畫畫的小小納比',
      upgradeMessage: '你們看不到那幅畫嗎？<>你們就在正中間呀。',
    },
    3: {
      currentTitle: '我先看了最後一頁，寫著：長大！',
      upgradeTitle: '發明語言的小朋友納比',
      upgradeMessage: '「溫馨」有四十種說法，<>說你們倆的，只有一個字。',
    },
    4: {
      currentTitle: '二加二等於「在一起」，對吧？',
      upgradeTitle: '有自己答案的學生納比',
      upgradeMessage: '老師想了很久，<>給了牠一顆星星。',
    },
    5: {
      currentTitle: '我是這樣，也是那樣，可以嗎？',
      upgradeTitle: '熬夜的青少年納比',
      upgradeMessage: '牠照著溫柔的程度，把星星排好，<>你們的在最上面。',
    },
    6: {
      currentTitle: '結局我知道了，還是一起來看吧！',
      upgradeTitle: '開小劇場的青年納比',
      upgradeMessage: '每晚第一排都留兩個位子，<>今晚演的是你們的故事。',
    },
    7: {
      upgradeTitle: '最有智慧的大人納比',
      upgradeMessage: '牠從你們身上學會，<>兩個一半，就是整個世界。',
    },
  },
};

export default tw;
