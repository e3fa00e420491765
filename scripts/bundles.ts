// Builds the phones' bundles beside the browser's, which shows that the app's script stays fit for all three.
import { buildWeb, expoEnvironment } from './build.ts';
import { run } from './run.ts';

await buildWeb();
for (const platform of ['android', 'ios']) {
  console.log(`Building the bundle for ${platform} …`);
  await run('expo', ['export', '-p', platform, '--output-dir', `dist-${platform}`], {
    env: expoEnvironment,
    isQuiet: true,
  });
}
console.log('Web, Android and iOS: built.');
