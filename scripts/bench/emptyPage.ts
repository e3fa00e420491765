import { mkdir, readFile, rm, symlink, writeFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { compress, expoEnvironment } from '../build.ts';
import { root, run } from '../run.ts';

const folder = join(root, '.bench/empty');

const files = {
  'package.json': '{ "name": "empty", "private": true, "type": "module", "main": "index.js" }',
  'app.json': '{ "expo": { "name": "Empty", "slug": "empty", "web": { "output": "single" } } }',
  'index.js': `import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';
registerRootComponent(() => createElement(Text, null, 'Empty'));
`,
  'metro.config.cjs': `const { getDefaultConfig } = require('expo/metro-config');
const config = getDefaultConfig(__dirname);
config.watchFolders = [${JSON.stringify(root)}];
module.exports = config;
`,
};

const build = async () => {
  await rm(folder, { recursive: true, force: true });
  await mkdir(folder, { recursive: true });
  for (const [name, text] of Object.entries(files)) await writeFile(join(folder, name), text);
  await symlink(join(root, 'node_modules'), join(folder, 'node_modules'));
  await run('expo', ['export', '-p', 'web', '--output-dir', 'dist', folder], {
    env: expoEnvironment,
    isQuiet: true,
  });
  await compress(join(folder, 'dist'));
};

/** One word, built with the app's own stack and served compressed, as the Pairlo server does with the app. */
export const serveEmptyPage = async () => {
  await build();
  const server = createServer(async (request, response) => {
    const path = request.url === '/' ? '/index.html' : (request.url ?? '');
    const content = await readFile(join(folder, `dist${path}.br`)).catch(() => null);
    const isScript = extname(path) === '.js';
    response.writeHead(content ? 200 : 404, {
      'content-type': isScript ? 'text/javascript' : 'text/html',
      'content-encoding': 'br',
      'cache-control': isScript ? 'max-age=31536000, immutable' : 'no-cache',
    });
    response.end(content);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}/`,
    close: () => server.close(),
  };
};
