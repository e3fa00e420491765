import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import type { Middleware } from './network';

export class AuthMiddleware {
  create(): Middleware {
    return (next) => (request) => {
      const sessionToken = keyValueStorage.getString(STORAGE.SESSION_TOKEN);
      if (sessionToken) request.headers.Authorization = sessionToken;
      return next(request);
    };
  }
}
