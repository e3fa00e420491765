/*
 * Gives the growing pet its German voice, stage by stage, as a two-level table: first a branch
 * key, then a stage number. `CE` covers stages 0 to 4, inside the egg, and the other four branches
 * run from 0 to 7, starting with the hatching. Within a stage, `upgradeTitle` and `upgradeMessage`
 * announce what has just been reached, and `currentTitle` lets the pet speak while it waits for
 * the next step. Nothing is computed and no placeholder is filled, so the strings come out exactly
 * as written, including the `<>` marks that split a text into two parts.
 */
import type english from '#/locales/en/evolve';

/**
 * Not every stage has all three texts. `CE[0]` has only `currentTitle`, since nothing came before
 * it, and stage 7 of the other branches has no `currentTitle`, since no growth follows; code
 * reading these must allow for the gap. Stages are object keys, not array items, so there is no
 * `length`, and `CA[3]` and `CA['3']` find the same entry. For example, `CB[1]` announces BabyNub
 * and then wants to fly, and `CB[2]` announces ZwergNub. The stage names from BabyNub (1) to
 * JungNub (6) recur in four branches, so a renamed stage needs four edits. Keep `<>` when
 * rewording.
 */
const de: typeof english = {
  CE: {
    0: { currentTitle: 'Klopf, klopf …<>hier drin bewegt sich was!' },
    1: {
      currentTitle: 'Es wird eng.<>Ich glaube, ich wachse!',
      upgradeTitle: 'Das Ei hat gewackelt!',
      upgradeMessage: 'Eure ersten Antworten haben es gewärmt.<>Da drin hört jemand zu.',
    },
    2: {
      currentTitle: 'Ich kann schon stehen!<>Wo seid ihr zwei?',
      upgradeTitle: 'Zwei kleine Füße! 🐣',
      upgradeMessage: 'Sie haben sich durch die Schale geschoben,<>und das Ei geht spazieren.',
    },
    3: {
      currentTitle: 'Hier drin ist es hell.<>Seid ihr das?',
      upgradeTitle: 'Ein Riss in der Schale! 💚',
      upgradeMessage: 'Da drin klopft jemand.<>Erzählt weiter, ihr zwei!',
    },
    4: {
      currentTitle: 'Noch ein Schubs,<>und ich bin bei euch!',
      upgradeTitle: 'Kuckuck, fast geschlüpft!',
      upgradeMessage: 'Nubbit hat den Deckel gehoben.<>Wer wird Nubbit wohl sein?',
    },
  },
  CA: {
    0: {
      currentTitle: 'Meine Schale ist aufgeräumt.<>Was kommt jetzt?',
      upgradeTitle: 'Geschlüpft!<>Ein sanfter kleiner Nubbit',
      upgradeMessage: 'Er legt seine Schale ordentlich weg<>und verbeugt sich vor euch.',
    },
    1: {
      currentTitle: 'Ich habe meine Schritte gezählt.<>Zeit für größere!',
      upgradeTitle: 'BabyNub macht erste Schritte',
      upgradeMessage: 'Vorsichtig, ein Fuß nach dem anderen,<>direkt in eure Arme.',
    },
    2: {
      currentTitle: 'Der letzte Keks ist für euch.<>Darf ich jetzt wachsen?',
      upgradeTitle: 'ZwergNub teilt alles',
      upgradeMessage: 'Eine Hälfte für dich, eine für dich.<>Die Krümel sind für Nubbit.',
    },
    3: {
      currentTitle: 'Mein Tagebuch ist voll,<>und die Schuhe drücken!',
      upgradeTitle: 'KinderNub führt Tagebuch',
      upgradeMessage: 'Auf jeder Seite steht,<>was ihr einander erzählt habt.',
    },
    4: {
      currentTitle: 'Mein Plan für diese Woche:<>wachsen!',
      upgradeTitle: 'SchulNub ist immer pünktlich',
      upgradeMessage: 'Die Tasche ist am Abend gepackt,<>mit einem Bild von euch beiden.',
    },
    5: {
      currentTitle: 'Ich schmolle nicht.<>Ich denke nach. Und wachse.',
      upgradeTitle: 'TeenagerNub schreibt Gedichte',
      upgradeMessage: 'Niemand darf sie lesen.<>Eins handelt von euch beiden.',
    },
    6: {
      currentTitle: 'Ich bin so weit.<>Schaut ihr beide zu?',
      upgradeTitle: 'JungNub kümmert sich',
      upgradeMessage: 'Er merkt sich jeden Jahrestag<>und packt euch immer einen Schal ein.',
    },
    7: {
      upgradeTitle: 'Der große Nubbit,<>der liebste von allen',
      upgradeMessage: 'Er hat von euch beiden gelernt,<>wie behutsam man ein Herz halten kann.',
    },
  },
  CB: {
    0: {
      currentTitle: 'In diesem Zimmer war ich überall.<>Mehr, bitte!',
      upgradeTitle: 'Geschlüpft!<>Ein wilder kleiner Nubbit',
      upgradeMessage: 'Er hat die Schale in die Luft geworfen<>und ist schon auf Entdeckungsreise.',
    },
    1: {
      currentTitle: 'Laufen ist langweilig.<>Ich will fliegen!',
      upgradeTitle: 'BabyNub ist schneller als ihr',
      upgradeMessage: 'Ihr habt geblinzelt, oder?<>Schaut mal auf den Schrank.',
    },
    2: {
      currentTitle: 'Was passiert, wenn ich drücke?<>Sehen wir nach?',
      upgradeTitle: 'ZwergNub hat Fragen',
      upgradeMessage: 'Warum? Und warum das? Und wieso?<>Ihr beiden kennt das ja.',
    },
    3: {
      currentTitle: 'Meine Rakete ist fertig.<>Ich muss nur noch hineinpassen!',
      upgradeTitle: 'KinderNub baut etwas',
      upgradeMessage: 'Er braucht eure Kissen, drei Löffel<>und euch beide an Bord.',
    },
    4: {
      currentTitle: 'Ich kenne eine Abkürzung<>zum Großwerden!',
      upgradeTitle: 'SchulNub kennt eine Abkürzung',
      upgradeMessage: 'Sie dauert eine Stunde länger,<>aber unterwegs gibt es Enten.',
    },
    5: {
      currentTitle: 'Regeln? Ich weiß was Besseres.<>Schaut her!',
      upgradeTitle: 'TeenagerNub gründet eine Band',
      upgradeMessage: 'Er trommelt auf Töpfen, und zwar laut,<>und jedes Lied gehört euch.',
    },
    6: {
      currentTitle: 'Die Welt ist groß.<>Ich auch, jeden Moment!',
      upgradeTitle: 'JungNub packt den Rucksack',
      upgradeMessage: 'Er reist weit und kommt zum Essen heim,<>mit zwei Muscheln für euch zwei.',
    },
    7: {
      upgradeTitle: 'Der große Nubbit,<>der freieste von allen',
      upgradeMessage: 'Er hat von euch beiden gelernt:<>Zuhause ist, wer auf dich wartet.',
    },
  },
  CO: {
    0: {
      currentTitle: 'Hallo, hallo, hallo!<>Kommt da noch mehr von mir?',
      upgradeTitle: 'Geschlüpft!<>Ein sonniger kleiner Nubbit',
      upgradeMessage: 'Er lacht, bevor er stehen kann.<>Da müsst ihr einfach mitlachen.',
    },
    1: {
      currentTitle: 'Ich komme nur an eure Knie.<>Ich brauche längere Arme!',
      upgradeTitle: 'BabyNub umarmt alles',
      upgradeMessage: 'Den Stuhl, die Lampe, die Pflanze.<>Und jetzt seid ihr dran.',
    },
    2: {
      currentTitle: 'Ich bin hier der Stärkste.<>Wollt ihr mich wachsen sehen?',
      upgradeTitle: 'ZwergNub kann das allein',
      upgradeMessage: 'Der Pulli sitzt verkehrt herum,<>das Lächeln genau richtig.',
    },
    3: {
      currentTitle: 'Ich mag alle, und alle mich!<>Ist da noch Platz für mehr?',
      upgradeTitle: 'KinderNub findet Freunde',
      upgradeMessage: 'Er hat die ganze Straße eingeladen<>und allen von euch erzählt.',
    },
    4: {
      currentTitle: 'Gewonnen! Na gut, es gab Kuchen.<>Nächste Stufe, bitte!',
      upgradeTitle: 'SchulNub führt das Team an',
      upgradeMessage: 'Niemand bleibt auf der Bank,<>und Kuchen gibt es für beide Seiten.',
    },
    5: {
      currentTitle: 'Ich schaffe das. Glaube ich.<>Ihr glaubt an mich, oder?',
      upgradeTitle: 'TeenagerNub ist verliebt',
      upgradeMessage: 'Ins Leben, in Pizza<>und ein wenig in euch beide.',
    },
    6: {
      currentTitle: 'Gebt mir die Hand, ihr beiden.<>Los geht’s!',
      upgradeTitle: 'JungNub trägt eure Taschen',
      upgradeMessage:
        'Alle auf einmal, und euch obendrauf.<>Es sieht nur ein bisschen wackelig aus.',
    },
    7: {
      upgradeTitle: 'Der große Nubbit,<>der wärmste von allen',
      upgradeMessage: 'Er hat von euch beiden gelernt,<>dass ein großes Herz Platz für alle hat.',
    },
  },
  CAB: {
    0: {
      currentTitle: 'Im Traum war ich viel größer.<>Schauen wir mal?',
      upgradeTitle: 'Geschlüpft!<>Ein verträumter kleiner Nubbit',
      upgradeMessage: 'Er sieht euch an und dann die Sterne,<>als kenne er beide schon lange.',
    },
    1: {
      currentTitle: 'Der Mond hat mir was verraten.<>Übers Wachsen.',
      upgradeTitle: 'BabyNub spricht mit dem Mond',
      upgradeMessage: 'Der Mond antwortet nicht.<>BabyNub sagt: doch.',
    },
    2: {
      currentTitle: 'Die Katze trägt meinen Schuh.<>Ich bin bereit.',
      upgradeTitle: 'ZwergNub bemalt die Luft',
      upgradeMessage: 'Ihr seht das Bild nicht?<>Ihr seid doch mittendrin.',
    },
    3: {
      currentTitle: 'Ich habe schon das Ende gelesen.<>Da steht: wachse!',
      upgradeTitle: 'KinderNub erfindet eine Sprache',
      upgradeMessage: 'Sie hat vierzig Wörter für „gemütlich“<>und eins für euch beide.',
    },
    4: {
      currentTitle: 'Zwei und zwei ist „zusammen“.<>Habe ich bestanden?',
      upgradeTitle: 'SchulNub hat eigene Antworten',
      upgradeMessage: 'Die Lehrerin denkt darüber nach<>und gibt ihm einen Stern.',
    },
    5: {
      currentTitle: 'Ich bin dies und auch das.<>Geht das?',
      upgradeTitle: 'TeenagerNub bleibt lange auf',
      upgradeMessage: 'Er hat die Sterne nach Liebe sortiert.<>Eure stehen ganz oben.',
    },
    6: {
      currentTitle: 'Ich weiß, wie es ausgeht.<>Schaut trotzdem zu!',
      upgradeTitle: 'JungNub eröffnet ein Theater',
      upgradeMessage: 'Zwei Plätze, erste Reihe, jeden Abend.<>Heute spielen sie eure Geschichte.',
    },
    7: {
      upgradeTitle: 'Der große Nubbit,<>der weiseste von allen',
      upgradeMessage: 'Er hat von euch beiden gelernt,<>dass zwei Hälften eine ganze Welt sind.',
    },
  },
};

export default de;
