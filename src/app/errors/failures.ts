/** No whole answer has come from the server: the phone is offline, or the server is. */
export class NoAnswerError extends Error {
  name = 'NoAnswerError';
}

/** The session is over. The user has been told, so callers show nothing. */
export class SessionEndedError extends Error {
  name = 'SessionEndedError';
}

/** The server's answer holds an error, but none that the app knows by its code. */
export class FaultyAnswerError extends Error {
  name = 'FaultyAnswerError';
}
