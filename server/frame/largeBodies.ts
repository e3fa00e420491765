import type { IncomingMessage, ServerResponse } from 'node:http';
import { pipeline } from 'node:stream/promises';
import { readBody } from './json.ts';

/** Pictures on their way from and to phones, of which some are slow and others never move again. */

/** Bytes that are held of all uploads at once: six of the largest photos, or hundreds of usual ones. */
const ROOM = 6 * 20 * 1024 * 1024;
const UPLOAD_STANDSTILL = 15_000;

const PIECE = 1024 * 1024;
/** Much of what a phone has yet to take lies with the network, where nobody sees it move. */
const DOWNLOAD_STANDSTILL = 60_000;

let free = ROOM;
const queue: { size: number; enter(): void }[] = [];

const letIn = () => {
  for (let [next] = queue; next && next.size <= free; [next] = queue) {
    queue.shift();
    free -= next.size;
    next.enter();
  }
};

/** Others wait, in the order in which they came, until there is room. */
export const readLargeBody = async (request: IncomingMessage, limit: number) => {
  const size = Math.min(Number(request.headers['content-length'] ?? limit), limit);
  await new Promise<void>((enter) => {
    queue.push({ size, enter });
    letIn();
  });
  try {
    request.setTimeout(UPLOAD_STANDSTILL);
    return await readBody(request, limit);
  } finally {
    free += size;
    letIn();
  }
};

/** As fast as the phone takes it: the rest waits where `read` finds it, not in memory. */
export const sendInPieces = async (
  response: ServerResponse,
  size: number,
  read: (start: number, length: number) => Uint8Array,
) => {
  response.setTimeout(DOWNLOAD_STANDSTILL);
  const pieces = function* () {
    for (let start = 0; start < size; start += PIECE) yield read(start, PIECE);
  };
  await pipeline(pieces, response).catch((error) => {
    if (error.code !== 'ERR_STREAM_PREMATURE_CLOSE') throw error;
  });
};
