/** Each wardrobe's outfits from the plainest to the rarest: their names, and what is said of them. */
export default {
  weather: {
    title: 'All-Weather Wardrobe',
    description: 'Four costumes for rain,<>sun and snow',
    outfits: {
      rainCoat: ['Puddle Inspector', 'Every puddle gets a number<>and a second visit.'],
      swimRing: ['Lake, Toes First', 'The rest of us follows<>after a short discussion.'],
      snowSweater: [
        'Grandma’s First Snow',
        'One sleeve is longer than the other.<>That one is for holding hands.',
      ],
      afterRain: [
        'Right After the Rain',
        'For the minute in which one of you says:<>look, quick, over there!',
      ],
    },
  },
  breakfast: {
    title: 'Breakfast Wardrobe',
    description: 'Four costumes for people<>who don’t get up yet',
    outfits: {
      sandwich: ['The Filling', 'Somebody has to be<>in the middle.'],
      cocoa: ['Warm Feet Until Noon', 'Getting out<>is planned for later.'],
      strawberry: ['First One of the Year', 'Still a little warm<>from the sun.'],
      pancakes: ['Sunday, All Week', 'The top one is for<>whoever wakes up first.'],
    },
  },
  dressingUp: {
    title: 'Dressing-Up Box',
    description: 'Four heroes, made of what<>the kitchen could spare',
    outfits: {
      knight: ['Knight of the Kitchen', 'Cardboard, a pot lid,<>and no fear at all.'],
      hero: ['Captain Tea Towel', 'Saves the day,<>then dries the dishes.'],
      bumblebee: ['Late for the Roses', 'Too round to fly.<>Nobody has mentioned it.'],
      dragon: ['Umbrella Dragon', 'Breathes steam,<>mostly over tea.'],
    },
  },
  goodNight: {
    title: 'Good-Night Wardrobe',
    description: 'Four costumes for<>one more minute awake',
    outfits: {
      blanket: ['Blanket Thief', 'Woke up with all of it.<>Can’t explain how.'],
      pyjamas: ['Buttoned in the Dark', 'One button left over.<>It can wait until morning.'],
      owl: ['Who Is Still Up?', 'You two, as always.<>The owl won’t tell.'],
      moon: ['The Moon’s Night Off', 'Somebody has to sit up there.<>There is room for two.'],
    },
  },
};
