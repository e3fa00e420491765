const { readFileSync } = require('node:fs');
const { relative } = require('node:path');

const sizeOf = (picture) =>
  picture.toString('latin1', 0, 3) === 'GIF'
    ? { width: picture.readUInt16LE(6), height: picture.readUInt16LE(8) }
    : { width: picture.readUInt32BE(16), height: picture.readUInt32BE(20) };

/** Gives a picture as the browser's bundler does: by its address and size. */
module.exports = {
  process(_source, file) {
    const picture = { uri: `/${relative(__dirname, file)}`, ...sizeOf(readFileSync(file)) };
    return { code: `module.exports = ${JSON.stringify(picture)};` };
  },
};
