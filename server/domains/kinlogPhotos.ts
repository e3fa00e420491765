import { randomBytes, randomUUID } from 'node:crypto';
import { DAY } from '../frame/clock.ts';
import type { Tables } from '../frame/database.ts';
import { HttpError } from '../frame/httpError.ts';
import { globalId } from '../frame/ids.ts';
import { checkedDay } from '../frame/input.ts';
import { readLargeBody, sendInPieces } from '../frame/largeBodies.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Input, Resolvers } from '../frame/resolvers.ts';
import type { Routes } from '../frame/routes.ts';
import type { Context } from '../frame/world.ts';
import { coupleOf, writingCouple } from './caller.ts';
import { entryWith, type Photo, wholeList } from './kinlog.ts';
import { tellOfEntry } from './kinlogMessages.ts';
import { removePin } from './kinlogPins.ts';

/** A row is first a form to upload with, then a picture, and at last an entry's. */
export const tables: Tables = {
  'kinlogPhotos-1': `
    CREATE TABLE kinlogPhotos (
      objectId TEXT PRIMARY KEY,
      coupleId INTEGER NOT NULL REFERENCES couples ON DELETE CASCADE,
      kinlogId INTEGER UNIQUE REFERENCES kinlogs ON DELETE CASCADE,
      path TEXT NOT NULL UNIQUE,
      createdAt TEXT NOT NULL,
      mimeType TEXT,
      content BLOB
    ) STRICT`,
  'kinlogPhotos-2': 'CREATE INDEX kinlogPhotosByCouple ON kinlogPhotos (coupleId)',
};

/** What a couple may have beside its entries, counting forms. */
const LOOSE_LIMIT = 30;
const FORM_MS = 10 * 60_000;
const PICTURE_LIMIT = 20 * 1024 * 1024;
/** What a form wraps around its picture. */
const WRAPPING = 16 * 1024;

const PLACE = '/v2/kinlog/photos';
const lastPart = ({ pathname }: URL) => pathname.slice(pathname.lastIndexOf('/') + 1);

/** What the first bytes say; the phone's own word for it is not asked. */
const typeOf = (picture: Buffer) => {
  if (picture.subarray(0, 3).equals(Buffer.from('ffd8ff', 'hex'))) return 'image/jpeg';
  if (picture.subarray(0, 8).equals(Buffer.from('89504e470d0a1a0a', 'hex'))) return 'image/png';
  const isWebP = picture.toString('latin1', 0, 4) === 'RIFF';
  if (isWebP && picture.toString('latin1', 8, 12) === 'WEBP') return 'image/webp';
  throw new HttpError(415, 'This is no JPEG, PNG or WebP.');
};

const checkForm = ({ database, now }: Context, objectId: string) => {
  const form = database.one`
    SELECT 1 FROM kinlogPhotos
    WHERE objectId = ${objectId} AND content IS NULL
      AND createdAt > ${new Date(now.getTime() - FORM_MS)}`;
  if (!form) throw new HttpError(403, 'This form is not one to upload with.');
};

/** The form's last part. Cut out by hand, as reading a large form in the usual way keeps everybody waiting. */
const pictureIn = (type = '', body: Buffer) => {
  const [, boundary] = /boundary="?([^";]+)/.exec(type) ?? [];
  const part = body.indexOf('name="file"');
  const start = body.indexOf('\r\n\r\n', part) + 4;
  const end = body.lastIndexOf(`\r\n--${boundary}--`);
  if (part < 0 || start < 4 || end < start) throw new HttpError(400, 'This form has no picture.');
  if (end - start > PICTURE_LIMIT) throw new HttpError(413, 'This picture is too large.');
  return body.subarray(start, end);
};

const pieceOf = ({ database }: Context, path: string, start: number, length: number) => {
  const part = database.one<{ piece: Uint8Array }>`
    SELECT SUBSTR(content, ${start + 1}, ${length}) AS piece FROM kinlogPhotos WHERE path = ${path}`;
  if (!part) throw new HttpError(404, 'This picture has just been taken away.');
  return part.piece;
};

export const routes: Routes = {
  'POST /v2/kinlog/s3-presigned-post': ({ transact }) =>
    transact((context) => {
      const { database, now, origin } = context;
      const couple = coupleOf(context);
      // Whose partner has left can still replace a photo.
      if (!couple.connectedAt) throw new Refusal('Connect with a partner first.');
      const objectId = randomUUID();
      // Whoever has this address can see the picture, so nobody can guess it.
      const path = `${PLACE}/${randomBytes(32).toString('base64url')}`;
      database.change`
        INSERT INTO kinlogPhotos (objectId, coupleId, path, createdAt)
        VALUES (${objectId}, ${couple.id}, ${path}, ${now})`;
      database.change`
        DELETE FROM kinlogPhotos WHERE rowid IN (
          SELECT rowid FROM kinlogPhotos WHERE coupleId = ${couple.id} AND kinlogId IS NULL
          ORDER BY rowid DESC LIMIT -1 OFFSET ${LOOSE_LIMIT})`;
      return {
        objectId,
        path,
        preSignedPost: { url: `${origin}${PLACE}/${objectId}`, fields: {} },
      };
    }),

  async [`POST ${PLACE}/*`]({ request, response, url, transact }) {
    const objectId = lastPart(url);
    transact((context) => checkForm(context, objectId));
    const body = await readLargeBody(request, PICTURE_LIMIT + WRAPPING);
    const picture = pictureIn(request.headers['content-type'], body);
    const mimeType = typeOf(picture);
    transact((context) => {
      checkForm(context, objectId);
      context.database.change`
        UPDATE kinlogPhotos SET mimeType = ${mimeType}, content = ${picture}
        WHERE objectId = ${objectId}`;
    });
    response.writeHead(204).end();
  },

  async [`GET ${PLACE}/*`]({ response, url, transact }) {
    const picture = transact(
      ({ database }) => database.one<{ mimeType: string; size: number }>`
        SELECT mimeType, LENGTH(content) AS size FROM kinlogPhotos
        WHERE path = ${url.pathname} AND content IS NOT NULL`,
    );
    if (!picture) throw new HttpError(404, 'There is no such picture.');
    response.writeHead(200, {
      'content-type': picture.mimeType,
      'content-length': picture.size,
      'cache-control': 'private, max-age=31536000, immutable',
      'x-content-type-options': 'nosniff',
    });
    await sendInPieces(response, picture.size, (start, length) =>
      transact((context) => pieceOf(context, url.pathname, start, length)),
    );
  },
};

/** Takes away what no entry has taken. */
export const keepUp = ({ database, now }: Context) => {
  database.change`
    DELETE FROM kinlogPhotos
    WHERE kinlogId IS NULL AND createdAt < ${new Date(now.getTime() - DAY)}`;
};

type Upload = { objectId: string; path: string };

const uploaded = (context: Context, { objectId, path }: Upload) => {
  const picture = context.database.one<{ kinlogId: number | null }>`
    SELECT kinlogId FROM kinlogPhotos
    WHERE objectId = ${objectId} AND path = ${path} AND content IS NOT NULL
      AND coupleId = ${coupleOf(context).id}`;
  if (!picture) throw new Refusal('There is no such picture.');
  return picture;
};

const hang = ({ database }: Context, { objectId }: Upload, kinlogId: number) => {
  database.change`DELETE FROM kinlogPhotos WHERE kinlogId = ${kinlogId}`;
  database.change`UPDATE kinlogPhotos SET kinlogId = ${kinlogId} WHERE objectId = ${objectId}`;
};

const photoWith = (context: Context, id: string) => {
  const entry = entryWith(context, id);
  if (entry.kind !== 'PHOTO') throw new Refusal('This is no photo.');
  return entry;
};

const replacePicture = (context: Context, upload: Upload, entry: { id: number }) => {
  hang(context, upload, entry.id);
  context.database.change`
    UPDATE kinlogs SET updatedAt = ${context.now} WHERE id = ${entry.id}`;
  const kinlog = photoWith(context, globalId('KinlogNode', entry.id));
  tellOfEntry(context, 'UPDATE_KINLOG_DIARY', kinlog);
  return kinlog;
};

export const resolvers = {
  Mutation: {
    createKinlogPhoto(_, { input }: Input<Upload & { plainDateString: string }>, context) {
      const { database, now, callerId } = context;
      const couple = writingCouple(context);
      const { kinlogId } = uploaded(context, input);
      // The confirmation got lost.
      if (kinlogId) return wholeList([photoWith(context, globalId('KinlogNode', kinlogId))]);
      const day = checkedDay(input.plainDateString, 'day');
      const former = database.one<{ id: number }>`
        SELECT id FROM kinlogs
        WHERE kind = 'PHOTO' AND coupleId = ${couple.id} AND userId = ${callerId} AND day = ${day}`;
      if (former) return wholeList([replacePicture(context, input, former)]);
      const id = database.insert`
        INSERT INTO kinlogs (kind, coupleId, userId, day, createdAt, updatedAt)
        VALUES ('PHOTO', ${couple.id}, ${callerId}, ${day}, ${now}, ${now})`;
      hang(context, input, id);
      const entry = photoWith(context, globalId('KinlogNode', id));
      tellOfEntry(context, 'CREATE_KINLOG_DIARY', entry);
      return wholeList([entry]);
    },

    updateKinlogPhoto(_, { input }: Input<Upload & { kinlogId: string }>, context) {
      const entry = photoWith(context, input.kinlogId);
      const { kinlogId } = uploaded(context, input);
      if (kinlogId === entry.id) return { kinlog: entry };
      if (kinlogId) throw new Refusal('Another entry has this picture.');
      return { kinlog: replacePicture(context, input, entry) };
    },

    deleteKinlogPhoto(_, { input }: Input<{ kinlogId: string }>, context) {
      const entry = photoWith(context, input.kinlogId);
      removePin(context, entry);
      context.database.change`DELETE FROM kinlogs WHERE id = ${entry.id}`;
      tellOfEntry(context, 'DELETE_KINLOG_DIARY', entry);
      return { kinlog: entry };
    },
  },

  KinlogPhotoNode: {
    url: ({ path }: Photo, _, { origin }) => `${origin}${path}`,
    // Ids only ever grow, and a replaced photo keeps its place.
    sequence: ({ id }: Photo) => id,
  },
} satisfies Resolvers;
