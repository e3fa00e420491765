/**
 * Gives the German texts of the four wardrobes, keyed like the English ones, so the keys are ids
 * and stay untranslated. Each outfit has its name first and its saying second; the type is a plain
 * string[], which checks neither this order nor the length. The outfits keep the English order
 * from plainest to rarest, in step with the tiers B, B, A, S: in `weather`, `rainCoat` and
 * `swimRing` come first and `afterRain` last. “<>” marks a line break and is used in descriptions
 * and sayings, not in titles or names. “Ihr zwei” speaks to the couple.
 */
export default {
  weather: {
    title: 'Wetterschrank',
    description: 'Vier Outfits für Regen,<>Sonne und Schnee',
    outfits: {
      rainCoat: ['Pfützen-Prüfer', 'Jede Pfütze bekommt eine Nummer<>und einen zweiten Besuch.'],
      swimRing: ['Erst mal die Zehen', 'Der Rest kommt nach<>kurzer Beratung hinterher.'],
      snowSweater: [
        'Omas erster Schnee',
        'Ein Ärmel ist länger als der andere.<>Der ist zum Händchenhalten.',
      ],
      afterRain: [
        'Gleich nach dem Regen',
        'Für die Minute, in der einer ruft:<>Schau, schnell, da drüben!',
      ],
    },
  },
  breakfast: {
    title: 'Frühstücksschrank',
    description: 'Vier Outfits für alle,<>die noch nicht aufstehen',
    outfits: {
      sandwich: ['Die Füllung', 'Einer muss ja<>in die Mitte.'],
      cocoa: ['Warme Füße bis Mittag', 'Aussteigen ist für<>später geplant.'],
      strawberry: ['Die Erste im Jahr', 'Noch ein bisschen warm<>von der Sonne.'],
      pancakes: ['Sonntag, jeden Tag', 'Der oberste ist für den,<>der zuerst aufwacht.'],
    },
  },
  dressingUp: {
    title: 'Verkleidungskiste',
    description: 'Vier Helden aus allem,<>was die Küche hergab',
    outfits: {
      knight: ['Ritter der Küche', 'Pappe, ein Topfdeckel<>und kein bisschen Angst.'],
      hero: ['Captain Geschirrtuch', 'Rettet die Welt<>und trocknet dann ab.'],
      bumblebee: ['Zu spät zu den Rosen', 'Zu rund zum Fliegen.<>Gesagt hat es noch keiner.'],
      dragon: ['Drache im Schirm', 'Speit Dampf,<>meistens über dem Tee.'],
    },
  },
  goodNight: {
    title: 'Gute-Nacht-Schrank',
    description: 'Vier Outfits für<>eine Minute länger wach',
    outfits: {
      blanket: ['Deckendieb', 'Ist mit der ganzen aufgewacht.<>Kann sich das nicht erklären.'],
      pyjamas: ['Im Dunkeln geknöpft', 'Ein Knopf ist übrig.<>Der hat Zeit bis morgen.'],
      owl: ['Wer ist noch wach?', 'Ihr zwei, wie immer.<>Die Eule verrät nichts.'],
      moon: ['Der Mond hat frei', 'Einer muss ja da oben sitzen.<>Platz ist für zwei.'],
    },
  },
};
