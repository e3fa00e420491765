/*
 * Gives a test its own server and phones that speak to it over HTTP. serverTest starts the server
 * in the test's process and hands out phones that have signed in and introduced themselves, while
 * startProcess runs one as a child process. A Phone keeps its session and the messages it has
 * collected: signIn comes before whatever needs an account, and listen before heard, which takes
 * from the list that listen fills.
 */
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { type TestContext, test } from 'node:test';
import { startServer } from './main.ts';

/** Phones that talk to a server of their own, as the app does. */

type Answer = {
  // biome-ignore lint/suspicious/noExplicitAny: a test asks for many shapes and says which one it expects.
  data: any;
  code?: string;
};
type Message = { id: string; title?: string; body?: string; data: Record<string, string> };

/**
 * The caller's headers come last and can replace the content type. A refusal by status doesn't
 * throw, so callers have to look at the response.
 */
export const post = async (url: string, body: unknown, headers: Record<string, string> = {}) =>
  fetch(url, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...headers },
    body: JSON.stringify(body),
  });

export class Phone {
  url: string;
  name: string;
  session = '';
  timeZone = 'UTC';
  messages: Message[] = [];

  constructor(url: string, name: string) {
    this.url = url;
    this.name = name;
  }

  /**
   * Refusals don't throw: the promise resolves with a code, so a test that doesn't look at it
   * simply goes on. An answer that isn't JSON rejects.
   */
  async ask(query: string, variables: object = {}, key?: string): Promise<Answer> {
    const headers = {
      'time-zone': this.timeZone,
      ...(this.session && { authorization: this.session }),
      ...(key && { 'idempotency-key': key }),
    };
    const response = await post(`${this.url}/graphql`, { query, variables }, headers);
    const { data, errors } = await response.json();
    return { data, code: errors?.[0].extensions.code };
  }

  /**
   * The account is made from the name, so two phones with one name are one user.
   */
  async signIn() {
    const account = { provider: 'GOOGLE', name: this.name };
    const { token } = await (await post(`${this.url}/social/token`, account)).json();
    const { data } = await this.ask(
      `mutation ($input: SsoSigninInput!) { ssoSignin(input: $input) { accessToken } }`,
      { input: { provider: 'GOOGLE', idToken: token } },
    );
    this.session = `Bearer ${data.ssoSignin.accessToken}`;
  }

  async introduce(changes: object = {}) {
    const input = {
      nickname: this.name,
      birth: '19990131',
      startDate: '20240214',
      locale: 'EN',
      ...changes,
    };
    return this.ask(
      `mutation ($input: InitUserInfoInput!) {
        initUserInfo(input: $input) { subset { __typename } }
      }`,
      { input },
    );
  }

  async code(): Promise<string> {
    return (await this.ask('{ couple { uniqueCode } }')).data.couple.uniqueCode;
  }

  connect(uniqueCode: string) {
    return this.ask(
      `mutation ($code: String!) {
        connectCouple(input: { uniqueCode: $code, route: COUPLE_CODE }) { id status }
      }`,
      { code: uniqueCode },
    );
  }

  async latestQuestion() {
    const { data } = await this.ask(`{
      coupleStatus {
        lastQna {
          isNextQnaCreatable
          qna { id number title answerStatus myAnswer { text } partnerAnswer { text } }
        }
      }
    }`);
    const { isNextQnaCreatable, qna } = data.coupleStatus.lastQna;
    return { isNextQnaCreatable, ...qna };
  }

  /**
   * Looks up the question first, so this takes two requests, and answers started together may go
   * to the same question.
   */
  async answer(text: string, emotion = 'KISS') {
    const { id } = await this.latestQuestion();
    return this.ask(
      `mutation ($input: SaveQnaAnswerInput!) { saveQnaAnswer(input: $input) { answerStatus } }`,
      { input: { id, text, emotion } },
    );
  }

  /** Collects push messages in the background, until the server hangs up. */
  async listen(lastHeard?: string) {
    const headers = {
      authorization: this.session,
      ...(lastHeard && { 'last-event-id': lastHeard }),
    };
    const response = await fetch(`${this.url}/events`, { headers });
    if (!response.body) throw new Error('The server sends no messages.');
    const lines = response.body.pipeThrough(new TextDecoderStream())[Symbol.asyncIterator]();
    // Waiting for the first piece means that the stream is already running when listen returns.
    const first = await lines.next();
    // A piece may break off in the middle of an event. What follows the last blank line is passed
    // on as begun, so a piece that ends after data: {"id" is kept and the next one completes it.
    const collect = async ({ value, done } = first, begun = ''): Promise<void> => {
      if (done) return;
      const events = `${begun}${value}`.split('\n\n');
      const rest = events.pop();
      for (const event of events) {
        if (event.startsWith('data: ')) this.messages.push(JSON.parse(event.slice(6)));
      }
      return collect(await lines.next(), rest);
    };
    // Wrapped in an object, because awaiting listen would otherwise wait for this promise as well,
    // until the stream ends. A broken connection counts as hung up.
    return { hungUp: collect().catch(() => {}) };
  }

  /** Waits for a push message and forgets those before it. */
  async heard(event: string): Promise<Message> {
    // Found at 2, the event is the last of the three messages that splice takes out. At -1 splice
    // takes none, and the list is looked at again after 5 ms, for as long as the test lasts.
    const index = this.messages.findIndex(({ data }) => data.fcmUpdateEventType === event);
    const [message] = this.messages.splice(0, index + 1).slice(-1);
    if (index >= 0 && message) return message;
    await new Promise((resolve) => setTimeout(resolve, 5));
    return this.heard(event);
  }
}

export type Server = {
  url: string;
  phone(name: string): Promise<Phone>;
  couple(): Promise<{ mina: Phone; jun: Phone }>;
  forward(hours: number): Promise<unknown>;
};

/** A server in a process of its own, which may be killed. */
export const startProcess = async (
  context: TestContext,
  PAIRLO_DATA: string,
  options: string[] = [],
) => {
  // Port 0 lets the system choose a free port, so the address has to be read from what the server
  // prints.
  const server = spawn('node', [...options, join(import.meta.dirname, 'main.ts')], {
    env: { ...process.env, PAIRLO_DATA, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  context.after(() => server.kill('SIGKILL'));
  for await (const line of server.stdout) {
    const [url] = /http:\S+/.exec(String(line)) ?? [];
    if (url) return { server, url };
  }
  throw new Error('The server has not started.');
};

/** A test with a server to itself. */
export const serverTest = (
  name: string,
  run: (server: Server, test: TestContext) => Promise<void>,
) =>
  // A message that never comes is waited for; beside other work the rest takes its time, too.
  test(name, { timeout: 60_000 }, async (context) => {
    const { url, close } = await startServer({ port: 0, host: '127.0.0.1', isTest: true });
    // Registered before run, so that the server is closed when a test fails, too.
    context.after(close);
    const phone = async (owner: string) => {
      const made = new Phone(url, owner);
      await made.signIn();
      await made.introduce();
      return made;
    };
    await run(
      {
        url,
        phone,
        async couple() {
          const [mina, jun] = await Promise.all([phone('Mina'), phone('Jun')]);
          await jun.connect(await mina.code());
          return { mina, jun };
        },
        forward: (hours) => post(`${url}/test/clock`, { forward: hours * 60 * 60 * 1000 }),
      },
      context,
    );
  });
