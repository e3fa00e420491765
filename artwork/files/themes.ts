import { objet, thing } from '../media.ts';
import { MORE_THEMES, THEME_PICTURES } from '../screens/furniture.ts';
import { SHOP_PICTURES, THEMES } from '../screens/room.ts';

const themes = Object.entries({ ...THEMES, ...MORE_THEMES }).flatMap(([theme, objets]) =>
  Object.entries(objets).map(([place, piece]) => objet(`${theme}-${place}`, piece)),
);

/** Furniture and what the shop shows of it, sent by the server. */
export const files = [
  ...themes,
  ...Object.entries({ ...SHOP_PICTURES, ...THEME_PICTURES }).map(([name, picture]) =>
    thing(`shop/${name}`, picture),
  ),
];
