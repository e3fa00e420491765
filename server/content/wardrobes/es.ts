/**
 * Gives the Spanish texts of the wardrobes under the same ids as the other languages. The first
 * string of an outfit also ends up in the alarm list, inside «», so it has to make sense by itself
 * and carry no “<>”: drawing `blanket` as Jun gives “Jun ha sacado «Ladrón de mantas».” The second
 * string is the saying, broken by one “<>” into two short lines. Where the couple is spoken to it
 * is with “vosotros”, as in the pushes. A missing id fails the type check in
 * server/content/wardrobes.ts, but an additional one does not, so ids are to be matched by hand.
 */
export default {
  weather: {
    title: 'Armario para todo tiempo',
    description: 'Cuatro modelitos para lluvia,<>sol y nieve',
    outfits: {
      rainCoat: ['Inspector de charcos', 'Cada charco recibe un número<>y una segunda visita.'],
      swimRing: ['Primero los dedos', 'El resto entrará<>tras una breve charla.'],
      snowSweater: [
        'La nieve de la abuela',
        'Una manga es más larga que la otra.<>Es para ir de la mano.',
      ],
      afterRain: ['Justo tras la lluvia', 'Para el minuto en que uno dice:<>¡mira, corre, allí!'],
    },
  },
  breakfast: {
    title: 'Armario del desayuno',
    description: 'Cuatro modelitos para quien<>aún no se levanta',
    outfits: {
      sandwich: ['El relleno', 'Alguien tiene que ir<>en el medio.'],
      cocoa: ['Pies calentitos', 'La salida está prevista<>para más tarde.'],
      strawberry: ['La primera del año', 'Todavía un poco tibia<>del sol.'],
      pancakes: ['Domingo sin fin', 'La de arriba es para<>quien despierte primero.'],
    },
  },
  dressingUp: {
    title: 'Baúl de disfraces',
    description: 'Cuatro héroes hechos con<>lo que sobró en la cocina',
    outfits: {
      knight: ['Caballero de la cocina', 'Cartón, una tapa de olla<>y nada de miedo.'],
      hero: ['Capitán Trapo', 'Salva el mundo<>y luego seca los platos.'],
      bumblebee: ['Tarde a las rosas', 'Demasiado redondo para volar.<>Nadie se lo ha dicho.'],
      dragon: ['Dragón paraguas', 'Echa vapor,<>sobre todo encima del té.'],
    },
  },
  goodNight: {
    title: 'Armario de buenas noches',
    description: 'Cuatro modelitos para<>un minuto más despiertos',
    outfits: {
      blanket: ['Ladrón de mantas', 'Despertó con toda la manta.<>No sabe cómo.'],
      pyjamas: ['Abrochado a oscuras', 'Sobra un botón.<>Puede esperar a mañana.'],
      owl: ['¿Quién sigue despierto?', 'Vosotros dos, como siempre.<>El búho no dirá nada.'],
      moon: ['La luna libra hoy', 'Alguien tiene que sentarse arriba.<>Hay sitio para dos.'],
    },
  },
};
