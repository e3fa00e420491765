// Tells the server what lies in its folder of pictures; runs before every start.
import { writeMediaIndex } from './media.ts';
import { pictures } from './pictures.ts';

writeMediaIndex(pictures);
