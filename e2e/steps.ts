import { expect, type Page, type Request } from '@playwright/test';
import { format } from 'date-fns/format';

type Provider = 'Apple' | 'Google' | 'Facebook' | 'KakaoTalk' | 'LINE';

export const press = (phone: Page, name: string | RegExp) =>
  phone.getByRole('button', { name, exact: true }).click();

/** What the phone asks or explains once is over, so that nothing comes between two presses. */
const allowEverything = (phone: Page) =>
  phone.evaluate(() => {
    for (const permission of ['push', 'tracking', 'photos'])
      localStorage.setItem(`phone\\${permission}Permission`, 'granted');
    localStorage.setItem('mmkv.default\\isKinlogTutorialPressed', 'true');
  });

export const signIn = async (phone: Page, name: string, provider: Provider = 'Google') => {
  await allowEverything(phone);
  await phone.getByRole('tab', { name: '4 / 4' }).click();
  await phone.getByRole('button', { name: `Continue with ${provider}` }).click();
  await phone.getByRole('textbox', { name: 'Name of a new account' }).fill(name);
  await phone.keyboard.press('Enter');
};

/** Goes through the four steps with the dates that they offer. */
export const introduce = async (phone: Page, nickname: string) => {
  await phone.getByRole('textbox', { name: 'Please insert your nickname!' }).fill(nickname);
  await phone.getByRole('button', { name: 'Next' }).click();
  await expect(phone.getByRole('heading', { name: 'When is your birthday?' })).toBeVisible();
  await phone.getByRole('button', { name: 'Next' }).click();
  await expect(phone.getByRole('heading', { name: 'When did your story begin?' })).toBeVisible();
  await phone.getByRole('button', { name: 'Next' }).click();
  await phone.getByRole('checkbox', { name: /Terms of service/ }).click();
  await phone.getByRole('checkbox', { name: /Privacy/ }).click();
  await phone.getByRole('button', { name: 'OK' }).click();
};

/** A fresh user is shown first how to connect. */
export const arriveHome = async (phone: Page) => {
  await expect(phone.getByRole('heading', { name: 'Bring your love along' })).toBeVisible();
  await phone.getByRole('button', { name: 'Close' }).click();
  await expect(phone.getByRole('tab', { name: 'Home' })).toBeVisible();
};

export const signUp = async (phone: Page, name: string, provider?: Provider) => {
  await signIn(phone, name, provider);
  await introduce(phone, name);
  await arriveHome(phone);
};

export const openConnecting = (phone: Page) =>
  phone.getByRole('button', { name: /My love$/ }).click();

export const typeCode = async (phone: Page, code: string) => {
  await openConnecting(phone);
  await phone.getByRole('button', { name: "Enter your partner's code" }).click();
  await phone.getByRole('textbox').fill(code);
  await phone.getByRole('button', { name: 'Connect' }).click();
};

/** The one reads out the couple code, the other types it, and both come home. */
export const connect = async (one: Page, other: Page) => {
  await openConnecting(one);
  const label = await one.getByRole('button', { name: /Your couple code/ }).textContent();
  const code = /[A-Z2-9]{8}$/.exec(label ?? '')?.[0] ?? '';
  await typeCode(other, code);
  for (const phone of [one, other]) {
    await expect(phone.getByRole('tab', { name: 'Home' })).toBeVisible();
    // The browser goes back later than the app, and would take the next address back, too.
    await expect(phone).toHaveURL(/\/home$/);
  }
};

export const signUpTogether = async (mina: Page, jun: Page) => {
  await Promise.all([signUp(mina, 'Mina'), signUp(jun, 'Jun')]);
  await connect(mina, jun);
};

export const takeWelcomePebbles = async (phone: Page) => {
  await phone.getByRole('button', { name: /welcome gift/ }).click();
  await phone.getByRole('button', { name: 'OK' }).click();
  await expect(phone.getByText("You've got pebbles!")).toHaveCount(0);
};

export const openDailyPebbles = async (phone: Page) => {
  await phone.getByRole('button', { name: /today's pebbles/i }).click();
  await expect(phone.getByRole('heading', { name: "You've got pebbles!" })).toBeVisible();
};

/** They wait each day before anything else. */
export const takeDailyPebbles = async (phone: Page) => {
  await openDailyPebbles(phone);
  await phone.getByRole('button', { name: "I'm okay for now" }).click();
  await expect(phone.getByRole('dialog')).toHaveCount(0);
};

/** Sends a request as the app on this phone would. A refusal ends the journey. */
export const ask = async (phone: Page, query: string, variables = {}) => {
  const { data, errors } = await phone.evaluate(
    async (body) => {
      const answer = await fetch('/graphql', {
        method: 'POST',
        headers: {
          'content-type': 'application/json',
          authorization: localStorage.getItem('mmkv.default\\sessionToken') ?? '',
        },
        body: JSON.stringify(body),
      });
      return answer.json();
    },
    { query, variables },
  );
  expect(errors, query).toBeUndefined();
  return data;
};

export const countPebbles = async (phone: Page): Promise<number> =>
  (await ask(phone, '{ couple { pebble } }')).couple.pebble;

/** The couple's question time. One partner sets it for both. */
export const setPairloTime = (phone: Page) =>
  ask(phone, 'mutation { initPairloTime(input: { hour: 12, minute: 0 }) { id } }');

const NEWEST_QUESTION = '{ coupleStatus { lastQna { qna { id number } } } }';
const ANSWER = `mutation ($input: SaveQnaAnswerInput!) { saveQnaAnswer(input: $input) { id } }`;
const COMMENT = `mutation ($input: CreateQnaCommentInput!) { createQnaComment(input: $input) { id } }`;

export const newestQuestion = async (phone: Page): Promise<{ id: string; number: number }> =>
  (await ask(phone, NEWEST_QUESTION)).coupleStatus.lastQna.qna;

/** Answers the newest question without looking at it. */
export const answerUnseen = async (phone: Page, text = 'With you') => {
  const { id } = await newestQuestion(phone);
  await ask(phone, ANSWER, { input: { id, emotion: 'KISS', text } });
};

export const commentUnseen = (phone: Page, qnaId: string, text: string) =>
  ask(phone, COMMENT, { input: { qnaId, text } });

const SEAL_THEMES = '{ coupleCalendarSealThemes { edges { node { sealTheme { id } } } } }';
const SEALS = 'query ($input: SealInput!) { seals(input: $input) { edges { node { id } } } }';
const WRITE_DAYS = `mutation ($input: CreateKinlogDiaryInput!) {
  createKinlogDiary(input: $input) { edges { node { id } } }
}`;

export const anySeal = async (phone: Page): Promise<string> => {
  const { coupleCalendarSealThemes: owned } = await ask(phone, SEAL_THEMES);
  const sealThemeIds = owned.edges.map(
    ({ node }: { node: { sealTheme: { id: string } } }) => node.sealTheme.id,
  );
  return (await ask(phone, SEALS, { input: { sealThemeIds } })).seals.edges[0].node.id;
};

/** Writes a diary entry for each of these days (yyyyMMdd), ten at most, without the editor. Gives their ids. */
export const writeDaysUnseen = async (
  phone: Page,
  title: string,
  plainDateStrings: string[],
  knownSeal?: string,
): Promise<string[]> => {
  const sealId = knownSeal ?? (await anySeal(phone));
  const input = { sealId, isWithUs: true, title, plainDateStrings };
  const { createKinlogDiary } = await ask(phone, WRITE_DAYS, { input });
  return createKinlogDiary.edges.map(({ node }: { node: { id: string } }) => node.id);
};

/** What the home page says below the pet is the question itself. */
export const openQuestion = (phone: Page) => phone.getByRole('button', { name: /\?/ }).click();

export const writeAnswer = async (phone: Page, emotion: string, text: string) => {
  await phone.getByRole('button', { name: /Tap here to answer/ }).click();
  await phone.getByRole('button', { name: emotion }).click();
  await phone.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await phone.getByRole('textbox').fill(text);
};

export const saveAnswer = async (phone: Page) => {
  await phone.getByRole('button', { name: 'Save' }).click();
  await phone.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await expect(phone.getByRole('textbox')).toHaveCount(0);
};

/**
 * The server does what this request asks for next, but the phone doesn't hear of it. It asks once more by itself, so its
 * user learns of two lost answers only. With `isUnheard`, the server doesn't hear of the request either.
 */
export const loseAnswer = (phone: Page, operation: string, { times = 2, isUnheard = false } = {}) =>
  phone.evaluate(
    ([name, count, neverLeaves]) => {
      const send = globalThis.fetch;
      let left = count;
      globalThis.fetch = async (...request) => {
        if (!String(request[1]?.body).includes(name)) return send(...request);
        left -= 1;
        if (!left) globalThis.fetch = send;
        if (!neverLeaves) await send(...request);
        throw new TypeError('Failed to fetch');
      };
    },
    [operation, times, isUnheard] as const,
  );

/** The next request to this address that is meant waits until the function is called that this gives. */
export const holdUp = async (
  phone: Page,
  address: string,
  isMeant: (request: Request) => boolean,
) => {
  let letGo = () => {};
  const end = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  let isHeld = false;
  await phone.route(address, async (route) => {
    if (!isHeld && isMeant(route.request())) {
      isHeld = true;
      await end;
    }
    await route.continue();
  });
  return letGo;
};

/** The user looks at another app, or comes back. */
export const putAway = (phone: Page, isHidden: boolean) =>
  phone.evaluate((value) => {
    Object.defineProperty(document, 'hidden', { value, configurable: true });
    const state = { value: value ? 'hidden' : 'visible', configurable: true };
    Object.defineProperty(document, 'visibilityState', state);
    document.dispatchEvent(new Event('visibilitychange'));
  }, isHidden);

export const openMonth = async (phone: Page) => {
  await phone.getByRole('tab', { name: 'Kinlog' }).click();
  await press(phone, 'A calendar full of little seals');
};

export const sealOf = (phone: Page, day: Date) =>
  phone.getByRole('button', { name: `${format(day, 'PPPP')}, Kinlog` });

/** The phone's date, which whoever runs this may not have yet, or no longer. */
export const todayOn = async (phone: Page) => {
  const [year = 0, month = 0, day] = await phone.evaluate(() => {
    const now = new Date();
    return [now.getFullYear(), now.getMonth(), now.getDate()];
  });
  return new Date(year, month, day);
};

/** Changes the conditions of this journey alone. */
const arrange = async (
  phone: Page,
  address: '/test/clock' | '/test/settings',
  conditions: object,
) => {
  const isDone = await phone.evaluate(
    async ([to, body]) => {
      const headers = { 'content-type': 'application/json' };
      return (await fetch(to, { method: 'POST', headers, body })).ok;
    },
    [address, JSON.stringify(conditions)] as const,
  );
  expect(isDone).toBe(true);
};

/** See `server/settings.json`. */
export const changeSettings = (phone: Page, settings: object) =>
  arrange(phone, '/test/settings', settings);

const DAY = 24 * 60 * 60 * 1000;

/** Days pass for the server alone. */
export const passDays = (phone: Page, days: number) =>
  arrange(phone, '/test/clock', { forward: days * DAY });

/** Days pass for the server and for these phones, whose clocks were installed before. */
export const sleep = async (days: number, ...phones: Page[]) => {
  // A page that is still coming in would miss the moment, and hear of it only with the next minute.
  for (const phone of phones) await expect(phone.locator('[data-early]')).toHaveCount(0);
  // Nothing tells when a phone has planned its reminders anew.
  await phones[0]?.waitForTimeout(500);
  if (phones[0]) await passDays(phones[0], days);
  await Promise.all(phones.map((phone) => phone.clock.fastForward(days * DAY)));
};

/** Both answer a question a day, and then there is a new one. Gives the ids of what they have answered. */
export const liveThrough = async (days: number, mina: Page, jun: Page): Promise<string[]> => {
  const ids: string[] = [];
  for (let day = 0; day < days; day += 1) {
    ids.push((await newestQuestion(mina)).id);
    await Promise.all([answerUnseen(mina), answerUnseen(jun)]);
    await passDays(mina, 1);
    await ask(jun, 'mutation { createNextQna { id } }');
  }
  return ids;
};
