import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { MessageChannel, Worker } from 'node:worker_threads';
import sharp from 'sharp';
import { range } from '../kit/shapes.ts';
import { PET_PIXELS, petFrames } from '../media.ts';
import type { Sheet } from './frameWorker.ts';

/** Somebody waits for these sheets, so that several threads share the frames of one. */
const workers = range(Math.min(4, availableParallelism())).map(() => {
  const worker = new Worker(new URL('./frameWorker.ts', import.meta.url));
  worker.unref();
  return worker;
});
let turn = 0;

const drawFrame = async (sheet: Sheet, column: number): Promise<Uint8Array> => {
  const { port1, port2 } = new MessageChannel();
  workers[turn++ % workers.length]?.postMessage({ sheet, column, answer: port2 }, [port2]);
  const [{ pixels, error }] = await once(port1, 'message');
  port1.close();
  if (error) throw error;
  return pixels;
};

/** A pet in an outfit, in one of its moods, as a PNG file. */
export const drawSheet = async (sheet: Sheet): Promise<Buffer> => {
  const columns = petFrames(sheet.mood, () => '').length;
  const drawn = await Promise.all(range(columns).map((column) => drawFrame(sheet, column)));
  const line = PET_PIXELS * 4;
  const pixels = Buffer.concat(
    range(PET_PIXELS).flatMap((y) =>
      drawn.map((frame) => frame.subarray(y * line, (y + 1) * line)),
    ),
  );
  const raw = {
    width: columns * PET_PIXELS,
    height: PET_PIXELS,
    channels: 4,
    premultiplied: true,
  } as const;
  return sharp(pixels, { raw })
    .png({ palette: true, quality: 80, dither: 0, effort: 1 })
    .toBuffer();
};
