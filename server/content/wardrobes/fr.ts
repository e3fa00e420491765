/**
 * Gives the French texts of the wardrobes, reached by language, wardrobe and outfit id, with the
 * name at index 0 and the saying at index 1. Apostrophes are the curved ’, which can stand inside
 * single-quoted strings; a straight one would end the string, as in “D’abord les orteils”. A space
 * goes before “:”, “!” and “?”, also right before a break, as in “dit :<>regarde”. Names are set
 * between « and » in the alarm list, so they hold no quotation marks of their own. Some outfits
 * are spread over several lines for their length alone; their two strings mean the same as
 * elsewhere.
 */
export default {
  weather: {
    title: 'Armoire tout temps',
    description: 'Quatre tenues pour la pluie,<>le soleil et la neige',
    outfits: {
      rainCoat: ['Contrôle des flaques', 'Chaque flaque reçoit un numéro<>et une deuxième visite.'],
      swimRing: ['D’abord les orteils', 'Le reste suivra<>après une brève discussion.'],
      snowSweater: [
        'La neige de mamie',
        'Une manche est plus longue que l’autre.<>C’est pour se tenir la main.',
      ],
      afterRain: [
        'Juste après la pluie',
        'Pour la minute où l’un de vous dit :<>regarde, vite, là-bas !',
      ],
    },
  },
  breakfast: {
    title: 'Armoire du petit-déj',
    description: 'Quatre tenues pour ceux<>qui ne se lèvent pas encore',
    outfits: {
      sandwich: ['La garniture', 'Il faut bien que quelqu’un<>soit au milieu.'],
      cocoa: ['Au chaud jusqu’à midi', 'La sortie est prévue<>pour plus tard.'],
      strawberry: ['La première de l’année', 'Encore un peu tiède<>de soleil.'],
      pancakes: [
        'Dimanche sans fin',
        'Le premier de la pile est pour<>qui se réveille le premier.',
      ],
    },
  },
  dressingUp: {
    title: 'Malle à déguisements',
    description: 'Quatre héros faits avec<>ce que la cuisine a prêté',
    outfits: {
      knight: ['Chevalier des cuisines', 'Du carton, un couvercle<>et pas peur du tout.'],
      hero: ['Capitaine Torchon', 'Sauve le monde,<>puis essuie la vaisselle.'],
      bumblebee: ['Roses, j’arrive !', 'Trop rond pour voler.<>Personne ne le lui a dit.'],
      dragon: ['Dragon parapluie', 'Crache de la vapeur,<>surtout sur le thé.'],
    },
  },
  goodNight: {
    title: 'Armoire bonne nuit',
    description: 'Quatre tenues pour veiller<>encore une minute',
    outfits: {
      blanket: ['Voleur de couette', 'S’est réveillé avec tout.<>Ne sait pas comment.'],
      pyjamas: ['Boutonné dans le noir', 'Il reste un bouton.<>On verra demain.'],
      owl: ['Qui veille encore ?', 'Vous deux, comme toujours.<>Le hibou ne dira rien.'],
      moon: [
        'La lune est de repos',
        'Il faut bien quelqu’un là-haut.<>Il y a de la place pour deux.',
      ],
    },
  },
};
