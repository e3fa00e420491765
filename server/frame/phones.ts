import type { ServerResponse } from 'node:http';
import { type Clock, DAY } from './clock.ts';
import type { Database } from './database.ts';

const SIGN_OF_LIFE = 15_000;

type Line = { response: ServerResponse; tokenHash: string };

/** The phones that listen for push messages. For an absent one, messages wait in the database for a day. */
export const createPhones = (database: Database, clock: Clock) => {
  const lines = new Map<number, Set<Line>>();

  /** Hands over what waits for a user, and hangs up on phones whose session has ended. */
  const attend = (userId: number) => {
    const open = [...(lines.get(userId) ?? [])].filter(({ response, tokenHash }) => {
      const session = database.one`
        SELECT 1 FROM sessions WHERE tokenHash = ${tokenHash} AND endedAt IS NULL`;
      if (!session) response.end();
      return session;
    });
    if (!open.length) return;
    const messages = database.all<{ content: string }>`
      SELECT content FROM messages
      WHERE userId = ${userId} AND createdAt > ${new Date(clock.now().getTime() - DAY)}
      ORDER BY id`;
    database.change`DELETE FROM messages WHERE userId = ${userId}`;
    for (const { response } of open) {
      for (const { content } of messages) response.write(`data: ${content}\n\n`);
    }
  };

  return {
    attend,
    connect(userId: number, tokenHash: string, response: ServerResponse) {
      const line = { response, tokenHash };
      const others = lines.get(userId) ?? new Set();
      lines.set(userId, others.add(line));
      const signOfLife = setInterval(() => {
        if (!response.writableEnded) response.write(':\n\n');
      }, SIGN_OF_LIFE);
      response.on('close', () => {
        clearInterval(signOfLife);
        others.delete(line);
        if (!others.size) lines.delete(userId);
      });
      response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
      response.write(':\n\n');
      attend(userId);
    },
  };
};

export type Phones = ReturnType<typeof createPhones>;
