import type { ServerResponse } from 'node:http';
import { type Clock, DAY } from './clock.ts';
import type { Database } from './database.ts';

const SIGN_OF_LIFE = 15_000;
/** A browser opens no more to one host. */
const LINES_EACH = 6;

type Line = { userId: number; tokenHash: string; response: ServerResponse; lastSent: number };

type Message = { id: number; content: string };

/**
 * The phones that listen for push messages. A network may swallow what was sent, so each message waits in the database
 * until its phone names it, or a later one, on the next connection; for a day at most.
 */
export const createPhones = (database: Database, clock: Clock) => {
  const lines = new Map<number, Set<Line>>();

  /** At once: until a line has closed, others may have been opened. */
  const takeOff = (line: Line) => {
    const all = lines.get(line.userId);
    all?.delete(line);
    if (!all?.size) lines.delete(line.userId);
  };

  const nextFor = ({ userId, lastSent }: Line) =>
    database.one<Message>`
      SELECT id, content FROM messages
      WHERE userId = ${userId} AND id > ${lastSent}
        AND createdAt > ${new Date(clock.now().getTime() - DAY)}
      ORDER BY id LIMIT 1`;

  /** Hands over what is new, as fast as the phone takes it: the rest waits in the database, not in memory. */
  const feed = (line: Line) => {
    const { response } = line;
    while (!response.writableNeedDrain && !response.writableEnded && !response.destroyed) {
      const message = nextFor(line);
      if (!message) return;
      response.write(`data: ${message.content}\n\n`);
      line.lastSent = message.id;
    }
  };

  return {
    /** Hands over what is new to a user's phones, and hangs up on those whose session has ended. */
    attend(userId: number) {
      for (const line of [...(lines.get(userId) ?? [])]) {
        const session = database.one`
          SELECT 1 FROM sessions WHERE tokenHash = ${line.tokenHash} AND endedAt IS NULL`;
        if (session) feed(line);
        else {
          takeOff(line);
          line.response.end();
        }
      }
    },

    /** `lastHeard` is the id inside the last message that the phone has got. */
    connect(
      { userId, tokenHash, lastHeard }: { userId: number; tokenHash: string; lastHeard?: string },
      response: ServerResponse,
    ) {
      database.change`
        DELETE FROM messages WHERE userId = ${userId} AND id <= (
          SELECT id FROM messages WHERE userId = ${userId} AND content ->> 'id' = ${lastHeard})`;
      const line = { userId, tokenHash, response, lastSent: 0 };
      const all = lines.get(userId) ?? new Set();
      lines.set(userId, all.add(line));
      const [oldest = line] = all;
      if (all.size > LINES_EACH) {
        takeOff(oldest);
        oldest.response.destroy();
      }
      const signOfLife = setInterval(() => {
        // What is still here after all this time, the phone doesn't take.
        if (response.writableLength) response.destroy();
        else if (!response.writableEnded) response.write(':\n\n');
      }, SIGN_OF_LIFE);
      response.on('drain', () => feed(line));
      response.on('close', () => {
        clearInterval(signOfLife);
        takeOff(line);
      });
      response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
      response.write(':\n\n');
      feed(line);
    },
  };
};

export type Phones = ReturnType<typeof createPhones>;
