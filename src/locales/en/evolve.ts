/** What the pet says and becomes, by its kind and level. "<>" marks a line break. */
export default {
  CE: {
    0: { currentTitle: 'Knock, knock…<>something is moving in here!' },
    1: {
      currentTitle: 'It’s getting tight.<>I think I’m growing!',
      upgradeTitle: 'The egg has wobbled!',
      upgradeMessage: 'Your first answers have warmed it.<>Somebody in there is listening.',
    },
    2: {
      currentTitle: 'Now I can stand!<>Where are you two?',
      upgradeTitle: 'Two little feet! 🐣',
      upgradeMessage: 'They have pushed through the shell,<>and the egg has begun to wander.',
    },
    3: {
      currentTitle: 'There’s light in here.<>Is that you two?',
      upgradeTitle: 'A crack in the shell! 💚',
      upgradeMessage: 'Somebody in there is knocking.<>Keep talking, you two!',
    },
    4: {
      currentTitle: 'One more push,<>and I’ll be with you!',
      upgradeTitle: 'Peekaboo, nearly hatched!',
      upgradeMessage: 'Nubbit has lifted its lid.<>Who will it turn out to be?',
    },
  },
  CA: {
    0: {
      currentTitle: 'I’ve tidied my shell.<>What comes next?',
      upgradeTitle: 'Hatched!<>A gentle little Nubbit',
      upgradeMessage: 'It folds its shell neatly away<>and bows to you both.',
    },
    1: {
      currentTitle: 'I’ve counted my steps.<>Time for bigger ones!',
      upgradeTitle: 'BabyNub takes its first steps',
      upgradeMessage: 'Carefully, one foot after the other,<>straight into your arms.',
    },
    2: {
      currentTitle: 'I saved you both a cookie.<>May I grow now?',
      upgradeTitle: 'ToddlerNub shares everything',
      upgradeMessage: 'Half for you, half for you.<>The crumbs are for Nubbit.',
    },
    3: {
      currentTitle: 'My diary is full.<>I need a new one, and new shoes!',
      upgradeTitle: 'LittleNub keeps a diary',
      upgradeMessage: 'On every page it writes down<>what you two have told each other.',
    },
    4: {
      currentTitle: 'I have a plan for this week.<>Growing is on it!',
      upgradeTitle: 'SchoolNub is always on time',
      upgradeMessage: 'Its bag is packed the evening before,<>with a picture of you two inside.',
    },
    5: {
      currentTitle: 'I’m not sulking.<>I’m thinking. And growing.',
      upgradeTitle: 'TeenagerNub writes poems',
      upgradeMessage: 'Nobody may read them.<>One of them is about the two of you.',
    },
    6: {
      currentTitle: 'I feel ready.<>Will you both watch?',
      upgradeTitle: 'YoungNub looks after its own',
      upgradeMessage: 'It remembers every date<>and never forgets a scarf for you.',
    },
    7: {
      upgradeTitle: 'GrownNub, the kindest of all',
      upgradeMessage: 'It learned from the two of you<>how softly one can hold a heart.',
    },
  },
  CB: {
    0: {
      currentTitle: 'I know every corner of this room.<>More, please!',
      upgradeTitle: 'Hatched! A wild little Nubbit',
      upgradeMessage: 'It has thrown its shell in the air<>and is off to explore.',
    },
    1: {
      currentTitle: 'Walking is boring.<>I want to fly!',
      upgradeTitle: 'BabyNub is faster than you',
      upgradeMessage: 'You blinked, didn’t you?<>Look on top of the cupboard.',
    },
    2: {
      currentTitle: 'What happens if I press this?<>Shall we see?',
      upgradeTitle: 'ToddlerNub has questions',
      upgradeMessage: 'Why? And why? And why that?<>You two know how it is.',
    },
    3: {
      currentTitle: 'My rocket is built.<>I only have to fit inside!',
      upgradeTitle: 'LittleNub is building something',
      upgradeMessage: 'It needs your pillows, three spoons<>and both of you on board.',
    },
    4: {
      currentTitle: 'I took a shortcut<>and found a new me!',
      upgradeTitle: 'SchoolNub knows a shortcut',
      upgradeMessage: 'It takes an hour longer,<>but there are ducks on the way.',
    },
    5: {
      currentTitle: 'Rules? I have a better idea.<>Watch this!',
      upgradeTitle: 'TeenagerNub starts a band',
      upgradeMessage: 'It plays the pots, loudly,<>and every song is yours.',
    },
    6: {
      currentTitle: 'The world is big.<>So will I be, any minute!',
      upgradeTitle: 'YoungNub packs its backpack',
      upgradeMessage: 'It travels far and comes home for dinner,<>with a shell for each of you.',
    },
    7: {
      upgradeTitle: 'GrownNub, the freest of all',
      upgradeMessage: 'It learned from the two of you<>that home is who waits for you.',
    },
  },
  CO: {
    0: {
      currentTitle: 'Hello, hello, hello!<>Is there more of me to come?',
      upgradeTitle: 'Hatched! A sunny little Nubbit',
      upgradeMessage: 'It laughs before it can even stand.<>You can’t help laughing, too.',
    },
    1: {
      currentTitle: 'I can hug one leg each.<>I need longer arms!',
      upgradeTitle: 'BabyNub hugs everything',
      upgradeMessage: 'The chair, the lamp, the plant.<>And now it’s your turn.',
    },
    2: {
      currentTitle: 'I’m the strongest in the room.<>Want to see me grow?',
      upgradeTitle: 'ToddlerNub can do it alone',
      upgradeMessage: 'The sweater is on back to front,<>and the smile is just right.',
    },
    3: {
      currentTitle: 'Everybody’s my friend!<>Now I’m big enough for more.',
      upgradeTitle: 'LittleNub makes friends',
      upgradeMessage: 'It has invited the whole street<>and told them all about you two.',
    },
    4: {
      currentTitle: 'We won! Well, we had cake.<>Next level, please!',
      upgradeTitle: 'SchoolNub leads the team',
      upgradeMessage: 'Nobody is left on the bench,<>and there is cake for both sides.',
    },
    5: {
      currentTitle: 'I can do this. I think.<>You two believe in me, right?',
      upgradeTitle: 'TeenagerNub is in love',
      upgradeMessage: 'With life, with pizza,<>and a little with the two of you.',
    },
    6: {
      currentTitle: 'Take my hands, both of you.<>Here we go!',
      upgradeTitle: 'YoungNub carries your bags',
      upgradeMessage: 'All of them, and you on top.<>It only looks a little wobbly.',
    },
    7: {
      upgradeTitle: 'GrownNub, the warmest of all',
      upgradeMessage: 'It learned from the two of you<>that a big heart has room for everybody.',
    },
  },
  CAB: {
    0: {
      currentTitle: 'I dreamed of a bigger me.<>Shall we look?',
      upgradeTitle: 'Hatched!<>A dreamy little Nubbit',
      upgradeMessage: 'It looks at you, then at the stars,<>as if it knew both already.',
    },
    1: {
      currentTitle: 'The moon told me a secret.<>It’s about growing.',
      upgradeTitle: 'BabyNub talks to the moon',
      upgradeMessage: 'The moon doesn’t answer.<>BabyNub says that it does.',
    },
    2: {
      currentTitle: 'I put my left shoe on the cat.<>Now I’m ready.',
      upgradeTitle: 'ToddlerNub paints the air',
      upgradeMessage: 'You can’t see the picture?<>You two are in the middle of it.',
    },
    3: {
      currentTitle: 'I’ve read the last page first.<>It says: grow!',
      upgradeTitle: 'LittleNub invents a language',
      upgradeMessage: 'It has forty words for “cozy”<>and one for the two of you.',
    },
    4: {
      currentTitle: 'Two and two is “together”.<>Did I pass?',
      upgradeTitle: 'SchoolNub has its own answers',
      upgradeMessage: 'The teacher thinks about it<>and gives it a star.',
    },
    5: {
      currentTitle: 'I’m one thing and also the other.<>Is that all right?',
      upgradeTitle: 'TeenagerNub stays up late',
      upgradeMessage: 'It has sorted the stars by kindness.<>Yours are at the top.',
    },
    6: {
      currentTitle: 'I know how this ends.<>Come and see it anyway!',
      upgradeTitle: 'YoungNub opens a tiny theater',
      upgradeMessage: 'Two seats, first row, every evening.<>Tonight they play your story.',
    },
    7: {
      upgradeTitle: 'GrownNub, the wisest of all',
      upgradeMessage: 'It learned from the two of you<>that two halves can be one whole world.',
    },
  },
};
