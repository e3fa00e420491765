import type { Middleware } from './network';

/** Speaks for whom the environment was made for, whoever has signed in since. */
export class AuthMiddleware {
  private sessionToken: string | undefined;

  constructor(sessionToken: string | undefined) {
    this.sessionToken = sessionToken;
  }

  create(): Middleware {
    return (next) => (request) => {
      if (this.sessionToken) request.headers.Authorization = this.sessionToken;
      return next(request);
    };
  }
}
