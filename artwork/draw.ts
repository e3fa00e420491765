// Draws every picture of the app: `npm run artwork`.
import { files } from './files.ts';
import { renderAll } from './render.ts';

const drawn = await renderAll(files);
console.log(`${drawn} of ${files.length} pictures drawn.`);
