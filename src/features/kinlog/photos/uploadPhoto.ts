/*
 * Brings a photo to storage in two steps: it fetches a form, then posts the file with the form's
 * fields. `askTwice` is given the two steps as a whole, so a second try asks for a new form. Its
 * signal goes to both requests, and failures leave as the app's own error classes.
 */
import { FaultyAnswerError, NoAnswerError, SessionEndedError } from '#/app/errors/failures';
import { askTwice } from '#/app/graphql/askTwice';
import { appendFile } from '#/platform/formFile';
import { commonUtils } from '#/utils/commonUtils';
import { fetchPresignedPhotoUploadUrl, type UploadForm } from './fetchPresignedPhotoUploadUrl';

type Photo = { uri: string; mimeType: string };

const TIME_LIMIT_MS = 60_000;

/**
 * Has a class for each `errorCode` of the form request. A new code needs one here too.
 */
const FAILURES = {
  INVALID_SESSION: SessionEndedError,
  VALIDATION_FAILED: FaultyAnswerError,
  UNKNOWN_ERROR: NoAnswerError,
};

const fetchUploadToPresignedUrl = async (
  { url, fields }: UploadForm['preSignedPost'],
  { uri, mimeType }: Photo,
  signal: AbortSignal,
) => {
  const body = new FormData();
  // The fields go in before the file, because S3 ignores those that come after it.
  for (const [name, value] of Object.entries(fields)) body.append(name, value);
  await appendFile(body, 'file', { uri, mimeType, fileName: commonUtils.randomUUID() });
  // No content type is set, since `fetch` has to write the multipart boundary itself. A lost
  // connection and an abort both become NoAnswerError, with the cause kept.
  const { status } = await fetch(url, { method: 'POST', body, signal }).catch((cause) => {
    throw new NoAnswerError('The photo has not arrived', { cause });
  });
  if (status < 200 || status >= 400) throw new FaultyAnswerError(`Photo refused: ${status}`);
};

/** Each form serves once. A photo whose answer got lost goes once more with another form. */
const send = async (photo: Photo, signal: AbortSignal) => {
  const { data, errorCode } = await fetchPresignedPhotoUploadUrl({
    mimeType: photo.mimeType,
    signal,
  });
  if (!data) throw new FAILURES[errorCode]('No form to upload with');
  await fetchUploadToPresignedUrl(data.preSignedPost, photo, signal);
  return { objectId: data.objectId, path: data.path };
};

/** Brings a photo to the server, and tells what an entry calls it there. */
export const uploadPhoto = (photo: Photo) => askTwice(TIME_LIMIT_MS, (limit) => send(photo, limit));
