import { giveUp } from '../server/frame/place.ts';
import { buildWeb, indexMedia } from './build.ts';

// The server reads the index as it loads, and what keeps it from starting is told before anything is built.
await indexMedia();
const { startServer } = await import('../server/main.ts');
const { greeting } = await startServer().catch(giveUp);
await buildWeb();
console.log(greeting);
