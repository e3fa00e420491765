import type { IncomingMessage, ServerResponse } from 'node:http';
import { HttpError } from './httpError.ts';

const BODY_LIMIT = 16 * 1024;

export const answer = (response: ServerResponse, value: unknown, status = 200) => {
  response.writeHead(status, {
    'content-type': 'application/json; charset=utf-8',
    'cache-control': 'no-store',
  });
  response.end(JSON.stringify(value));
};

export const readBody = async (request: IncomingMessage, limit: number) => {
  const parts: Buffer[] = [];
  let size = 0;
  try {
    for await (const part of request) {
      size += part.length;
      // A phone that is still sending would never hear the refusal, so the rest is read and thrown away.
      if (size <= limit) parts.push(part);
    }
  } catch {
    throw new HttpError(400, 'This request has broken off.');
  }
  if (size > limit) throw new HttpError(413, 'This request is too long.');
  return Buffer.concat(parts);
};

export const readJson = async (request: IncomingMessage): Promise<Record<string, unknown>> => {
  // A foreign page can't send this type without being asked for permission first, which nobody gets.
  if (!request.headers['content-type']?.startsWith('application/json')) {
    throw new HttpError(415, 'This request has to be JSON.');
  }
  const body = await readBody(request, BODY_LIMIT);
  try {
    return Object(JSON.parse(`${body}`));
  } catch {
    throw new HttpError(400, 'This request is no JSON.');
  }
};
