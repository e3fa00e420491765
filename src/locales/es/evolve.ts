/*
 * Tells the growth story of the pet in Spanish, as tables looked up first by a branch key and then
 * by a step number. Each entry can hold a line for the current step and a title and message for
 * having reached it. `CE` runs from 0 to 4 and follows an egg until it is nearly open; `CA`, `CB`,
 * `CO` and `CAB` each run from 0 to 7, from birth to the grown Nubbit. The English default export
 * sets the expected branches, steps and fields, and is used for its type alone.
 */
import type english from '#/locales/en/evolve';

/**
 * Within an entry, the upgrade texts announce the step and `currentTitle` is the pet speaking
 * while in it, often asking to grow. `CA` step 2 announces PequeNub sharing everything, then the
 * pet offers a biscuit and asks whether it can grow. So the ends are partial: `CE` 0 has no
 * upgrade texts, and step 7 of the other branches has no `currentTitle`; a reader of the tables
 * must allow for both. Step names agree across those four branches, for example EscolarNub at 4
 * and AdoNub at 5, so rename them everywhere. `<>` is literal text with no spaces around it;
 * deleting it glues two words together.
 */
const es: typeof english = {
  CE: {
    0: { currentTitle: 'Toc, toc…<>¡aquí dentro se mueve algo!' },
    1: {
      currentTitle: 'Esto se me queda pequeño.<>¡Creo que estoy creciendo!',
      upgradeTitle: '¡El huevo se ha movido!',
      upgradeMessage: 'Vuestras respuestas le han dado calor.<>Alguien os escucha ahí dentro.',
    },
    2: {
      currentTitle: '¡Ya me tengo en pie!<>¿Dónde estáis?',
      upgradeTitle: '¡Dos piececitos! 🐣',
      upgradeMessage: 'Han atravesado la cáscara<>y el huevo ha echado a andar.',
    },
    3: {
      currentTitle: 'Aquí dentro entra luz.<>¿Sois vosotros?',
      upgradeTitle: '¡Una grieta en la cáscara! 💚',
      upgradeMessage: 'Alguien llama desde dentro.<>¡Seguid hablando!',
    },
    4: {
      currentTitle: '¡Un empujón más y ya estoy ahí!',
      upgradeTitle: '¡Cucú! ¡Casi fuera!',
      upgradeMessage: 'Nubbit ha levantado la tapa.<>¿Cómo será?',
    },
  },
  CA: {
    0: {
      currentTitle: 'He recogido mi cáscara.<>¿Y ahora qué?',
      upgradeTitle: '¡Ha nacido<>un Nubbit muy dulce!',
      upgradeMessage: 'Guarda su cáscara con cuidado<>y os hace una reverencia.',
    },
    1: {
      currentTitle: 'He contado mis pasos.<>¡Ahora, más grandes!',
      upgradeTitle: 'BebéNub da sus primeros pasos',
      upgradeMessage: 'Con cuidado, un pie tras otro,<>directo a vuestros brazos.',
    },
    2: {
      currentTitle: 'Os he guardado una galleta.<>¿Puedo crecer ya?',
      upgradeTitle: 'PequeNub lo comparte todo',
      upgradeMessage: 'La mitad para ti, la mitad para ti.<>Las migas son para Nubbit.',
    },
    3: {
      currentTitle: 'Mi diario está lleno,<>¡y los zapatos me aprietan!',
      upgradeTitle: 'NiñoNub escribe un diario',
      upgradeMessage: 'En cada página apunta<>lo que os habéis contado.',
    },
    4: {
      currentTitle: 'Tengo un plan para esta semana:<>¡crecer!',
      upgradeTitle: 'EscolarNub siempre llega a tiempo',
      upgradeMessage: 'Prepara la mochila la noche antes,<>con una foto vuestra dentro.',
    },
    5: {
      currentTitle: 'No estoy de morros.<>Estoy pensando. Y creciendo.',
      upgradeTitle: 'AdoNub escribe poemas',
      upgradeMessage: 'Nadie puede leerlos.<>Uno de ellos habla de vuestro amor.',
    },
    6: {
      currentTitle: 'Ya estoy listo. ¿Me miráis?',
      upgradeTitle: 'JovenNub cuida de los suyos',
      upgradeMessage: 'Recuerda todas las fechas<>y nunca se olvida de vuestra bufanda.',
    },
    7: {
      upgradeTitle: 'El gran Nubbit,<>el más dulce de todos',
      upgradeMessage: 'De vuestro amor ha aprendido<>con qué mimo se cuida un corazón.',
    },
  },
  CB: {
    0: {
      currentTitle: 'Ya he visto toda la habitación.<>¡Quiero más!',
      upgradeTitle: '¡Ha nacido<>un Nubbit muy travieso!',
      upgradeMessage: 'Ha lanzado la cáscara al aire<>y ya está explorando.',
    },
    1: {
      currentTitle: 'Andar es aburrido.<>¡Quiero volar!',
      upgradeTitle: 'BebéNub corre que se las pela',
      upgradeMessage: 'Habéis parpadeado, ¿verdad?<>Mirad encima del armario.',
    },
    2: {
      currentTitle: '¿Qué pasa si aprieto esto?<>¿Lo vemos?',
      upgradeTitle: 'PequeNub tiene preguntas',
      upgradeMessage: '¿Por qué? ¿Y eso por qué? ¿Y por qué no?<>Ya os suena, ¿verdad?',
    },
    3: {
      currentTitle: 'El cohete está listo.<>¡Solo me falta caber dentro!',
      upgradeTitle: 'NiñoNub construye algo',
      upgradeMessage: 'Necesita vuestras almohadas, tres cucharas<>y una tripulación de dos.',
    },
    4: {
      currentTitle: 'He ido por un atajo<>¡y he salido más grande!',
      upgradeTitle: 'EscolarNub conoce un atajo',
      upgradeMessage: 'Se tarda una hora más,<>pero hay patos por el camino.',
    },
    5: {
      currentTitle: '¿Normas? Tengo una idea mejor.<>¡Mirad!',
      upgradeTitle: 'AdoNub monta un grupo',
      upgradeMessage: 'Toca las cazuelas, muy fuerte,<>y todas las canciones son vuestras.',
    },
    6: {
      currentTitle: 'El mundo es grande.<>¡Y yo lo seré enseguida!',
      upgradeTitle: 'JovenNub prepara la mochila',
      upgradeMessage: 'Viaja lejos y vuelve para cenar,<>con dos conchas de regalo.',
    },
    7: {
      upgradeTitle: 'El gran Nubbit,<>el más libre de todos',
      upgradeMessage: 'De vuestro amor ha aprendido<>que el hogar es quien te espera.',
    },
  },
  CO: {
    0: {
      currentTitle: '¡Hola, hola, hola!<>¿Aún puedo crecer más?',
      upgradeTitle: '¡Ha nacido<>un Nubbit muy alegre!',
      upgradeMessage: 'Se ríe antes de saber ponerse en pie.<>Y claro, se os contagia.',
    },
    1: {
      currentTitle: 'Solo os abrazo las piernas.<>¡Quiero brazos más largos!',
      upgradeTitle: 'BebéNub lo abraza todo',
      upgradeMessage: 'La silla, la lámpara, la planta.<>Y ahora viene a por vuestro abrazo.',
    },
    2: {
      currentTitle: 'Soy el más fuerte de aquí.<>¿Queréis verme crecer?',
      upgradeTitle: 'PequeNub puede solo',
      upgradeMessage: 'El jersey está del revés,<>pero la sonrisa está en su sitio.',
    },
    3: {
      currentTitle: '¡Tengo amigos por todas partes!<>Ya puedo crecer más.',
      upgradeTitle: 'NiñoNub hace amigos',
      upgradeMessage: 'Ha invitado a toda la calle<>y ha contado vuestra historia.',
    },
    4: {
      currentTitle: '¡Ganamos! Bueno, hubo tarta.<>¡Siguiente nivel!',
      upgradeTitle: 'EscolarNub dirige el equipo',
      upgradeMessage: 'Nadie se queda en el banquillo,<>y hay tarta para los dos equipos.',
    },
    5: {
      currentTitle: 'Puedo hacerlo. Creo.<>Confiáis en mí, ¿no?',
      upgradeTitle: 'AdoNub está enamorado',
      upgradeMessage: 'De la vida, de la pizza<>y un poquito de quien lo cuida.',
    },
    6: {
      currentTitle: 'Dadme las manos. ¡Allá vamos!',
      upgradeTitle: 'JovenNub os lleva las maletas',
      upgradeMessage: 'Todas a la vez, y os sube a caballito.<>Solo parece que se tambalea.',
    },
    7: {
      upgradeTitle: 'El gran Nubbit,<>el más cálido de todos',
      upgradeMessage: 'De vuestro amor ha aprendido<>que en un gran corazón cabe todo el mundo.',
    },
  },
  CAB: {
    0: {
      currentTitle: 'He soñado con un yo más grande.<>¿Lo vemos?',
      upgradeTitle: '¡Ha nacido<>un Nubbit soñador!',
      upgradeMessage: 'Os mira, y luego mira las estrellas,<>como si ya os conociera.',
    },
    1: {
      currentTitle: 'La luna me ha contado un secreto:<>toca crecer.',
      upgradeTitle: 'BebéNub habla con la luna',
      upgradeMessage: 'La luna no contesta.<>BebéNub dice que sí.',
    },
    2: {
      currentTitle: 'Le he puesto mi zapato al gato.<>Ya estoy listo.',
      upgradeTitle: 'PequeNub pinta en el aire',
      upgradeMessage: '¿No veis el dibujo?<>Estáis justo en el centro.',
    },
    3: {
      currentTitle: 'He leído antes la última página.<>Dice: ¡crece!',
      upgradeTitle: 'NiñoNub inventa un idioma',
      upgradeMessage: 'Tiene cuarenta palabras para «acogedor»<>y una para vuestro amor.',
    },
    4: {
      currentTitle: 'Uno y uno son «pareja».<>¿He aprobado?',
      upgradeTitle: 'EscolarNub tiene sus respuestas',
      upgradeMessage: 'La maestra se lo piensa<>y le pone una estrella.',
    },
    5: {
      currentTitle: 'Soy una cosa y también la otra.<>¿Está bien?',
      upgradeTitle: 'AdoNub se acuesta tarde',
      upgradeMessage:
        'Ha ordenado las estrellas por su bondad.<>Las vuestras están arriba del todo.',
    },
    6: {
      currentTitle: 'Sé cómo termina.<>¡Venid a verlo igualmente!',
      upgradeTitle: 'JovenNub abre un teatrillo',
      upgradeMessage: 'Dos butacas en primera fila, cada noche.<>Hoy representan vuestra historia.',
    },
    7: {
      upgradeTitle: 'El gran Nubbit,<>el más sabio de todos',
      upgradeMessage: 'De vuestro amor ha aprendido<>que dos mitades son un mundo entero.',
    },
  },
};

/**
 * This table is a default export, unlike the named exports of the other Spanish modules here, so
 * it is imported without braces and under whatever name the importer picks. The constant is
 * declared first because `export default` takes an expression and leaves no place for the `typeof
 * english` annotation. Exporting the literal directly would lose that check, and a missing step or
 * field would no longer be reported here. The step keys are written as numbers but stored as
 * strings, so `es.CA[3]` and `es.CA['3']` reach the same entry, while a step outside the table
 * gives `undefined` at run time.
 */
export default es;
