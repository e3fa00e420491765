import { buildWeb } from './build.ts';

await buildWeb();
const { startServer } = await import('../server/main.ts');
await startServer();
