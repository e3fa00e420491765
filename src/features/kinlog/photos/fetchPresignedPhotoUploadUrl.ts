/*
 * Asks the server for a form with which one picture of the given type can be posted to storage. A
 * missing session, a failed request and an answer of the wrong shape come back as an `errorCode`,
 * which `uploadPhoto` turns into errors.
 */
import { type Infer, is, record, refine, string, type } from 'superstruct';
import { URL_DOMAIN, useDeploymentEnvStore } from '#/app/config/deploymentEnvironment';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';

/**
 * Only absolute addresses pass: 'storage' has no scheme and is refused here, before anything is
 * posted to it.
 */
const address = refine(string(), 'address', (text) => URL.canParse(text));

/** Where a picture can be sent, once, and what an entry then calls it. */
export const FetchPresignedPhotoUploadUrlResponseSchema = type({
  objectId: string(),
  path: string(),
  preSignedPost: type({ url: address, fields: record(string(), string()) }),
});
export type UploadForm = Infer<typeof FetchPresignedPhotoUploadUrlResponseSchema>;

/**
 * The optional undefined fields let a caller take both names apart and still have `errorCode`
 * narrowed once `data` is ruled out.
 */
type Result =
  | { data: UploadForm; errorCode?: undefined }
  | { data?: undefined; errorCode: 'INVALID_SESSION' | 'VALIDATION_FAILED' | 'UNKNOWN_ERROR' };

export const fetchPresignedPhotoUploadUrl = async ({
  mimeType,
  signal,
}: {
  mimeType: string;
  signal?: AbortSignal;
}): Promise<Result> => {
  const session = keyValueStorage.getString(STORAGE.SESSION_TOKEN);
  if (!session) return { errorCode: 'INVALID_SESSION' };
  const domain = URL_DOMAIN[useDeploymentEnvStore.getState().deploymentEnv];
  try {
    const answer = await fetch(`${domain}/v2/kinlog/s3-presigned-post`, {
      method: 'POST',
      headers: { Authorization: session, 'Content-Type': 'application/json' },
      body: JSON.stringify({ mimeType }),
      signal,
    });
    // The HTTP status isn't looked at. An error told in JSON fails the schema and gives
    // VALIDATION_FAILED, while a body that isn't JSON throws and gives UNKNOWN_ERROR.
    const data: unknown = await answer.json();
    return is(data, FetchPresignedPhotoUploadUrlResponseSchema)
      ? { data }
      : { errorCode: 'VALIDATION_FAILED' };
  } catch {
    // An abort through `signal` ends here too.
    return { errorCode: 'UNKNOWN_ERROR' };
  }
};
