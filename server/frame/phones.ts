import type { ServerResponse } from 'node:http';
import { type Clock, DAY } from './clock.ts';
import type { Database } from './database.ts';

const SIGN_OF_LIFE = 15_000;
/** A browser opens no more to one host. */
const LINES_EACH = 6;

type Line = { response: ServerResponse; tokenHash: string; lastSent: number };

type Message = { id: number; content: string };

/**
 * The phones that listen for push messages. A network may swallow what was sent, so each message waits in the database
 * until its phone names it, or a later one, on the next connection; for a day at most.
 */
export const createPhones = (database: Database, clock: Clock) => {
  const lines = new Map<number, Set<Line>>();

  /** Hands over what is new to a user's phones, and hangs up on those whose session has ended. */
  const attend = (userId: number) => {
    const open = [...(lines.get(userId) ?? [])].filter(({ response, tokenHash }) => {
      const session = database.one`
        SELECT 1 FROM sessions WHERE tokenHash = ${tokenHash} AND endedAt IS NULL`;
      if (!session) response.end();
      return session;
    });
    for (const line of open) {
      const messages = database.all<Message>`
        SELECT id, content FROM messages
        WHERE userId = ${userId} AND id > ${line.lastSent}
          AND createdAt > ${new Date(clock.now().getTime() - DAY)}
        ORDER BY id`;
      for (const { id, content } of messages) {
        line.response.write(`data: ${content}\n\n`);
        line.lastSent = id;
      }
    }
  };

  return {
    attend,
    /** `lastHeard` is the id inside the last message that the phone has got. */
    connect(
      { userId, tokenHash, lastHeard }: { userId: number; tokenHash: string; lastHeard?: string },
      response: ServerResponse,
    ) {
      database.change`
        DELETE FROM messages WHERE userId = ${userId} AND id <= (
          SELECT id FROM messages WHERE userId = ${userId} AND content ->> 'id' = ${lastHeard})`;
      const line = { response, tokenHash, lastSent: 0 };
      const all = lines.get(userId) ?? new Set();
      lines.set(userId, all.add(line));
      const [oldest] = all;
      if (all.size > LINES_EACH) oldest?.response.destroy();
      const signOfLife = setInterval(() => {
        // What is still here after all this time, the phone doesn't take.
        if (response.writableLength) response.destroy();
        else if (!response.writableEnded) response.write(':\n\n');
      }, SIGN_OF_LIFE);
      response.on('close', () => {
        clearInterval(signOfLife);
        all.delete(line);
        if (!all.size) lines.delete(userId);
      });
      response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
      response.write(':\n\n');
      attend(userId);
    },
  };
};

export type Phones = ReturnType<typeof createPhones>;
