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

export const readJson = async (request: IncomingMessage): Promise<Record<string, unknown>> => {
  // A foreign page can't send this type without being asked for permission first, which nobody gets.
  if (!request.headers['content-type']?.startsWith('application/json')) {
    throw new HttpError(415, 'This request has to be JSON.');
  }
  let text = '';
  // The connection stays, or else a refusal would never arrive.
  const parts = request.setEncoding('utf8').iterator({ destroyOnReturn: false });
  for await (const part of parts) {
    text += part;
    if (text.length > BODY_LIMIT) throw new HttpError(413, 'This request is too long.');
  }
  try {
    return Object(JSON.parse(text));
  } catch {
    throw new HttpError(400, 'This request is no JSON.');
  }
};
