import { deepEqual, equal, notEqual } from 'node:assert/strict';
import { DRAW_DIARY_PRICE } from '../src/rules.ts';
import { post, serverTest } from './testing.ts';

serverTest('a change whose answer got lost is made once', async ({ url, couple, forward }) => {
  await post(`${url}/test/settings`, { newCouplePebbles: 2 * DRAW_DIARY_PRICE });
  const { mina, jun } = await couple();
  const draw = 'mutation { drawDiary { couple { pebble } diary { id } } }';
  const { data: first } = await mina.ask(draw, {}, 'one');
  const { pebble } = first.drawDiary.couple;
  const balance = async () => (await mina.ask('{ couple { pebble } }')).data.couple.pebble;

  deepEqual((await mina.ask(draw, {}, 'one')).data, first);
  equal(await balance(), pebble);

  // Another press, another phone and another hour have keys of their own.
  await mina.ask(draw, {}, 'two');
  equal(await balance(), pebble - DRAW_DIARY_PRICE);
  await jun.ask(draw, {}, 'one');
  equal(await balance(), pebble - 2 * DRAW_DIARY_PRICE);
  await forward(1);
  await mina.ask(draw, {}, 'one');
  equal(await balance(), pebble - 3 * DRAW_DIARY_PRICE);
});

serverTest('only what a later try may hear is kept', async ({ url, phone }) => {
  const mina = await phone('Mina');

  // A refusal is no answer to keep: it may be granted by now.
  const rename = `mutation ($nickname: String!) {
    updateUser(input: { nickname: $nickname }) { id }
  }`;
  equal((await mina.ask(rename, { nickname: '' }, 'name')).code, 'CF0001');
  equal((await mina.ask(rename, { nickname: 'Mimi' }, 'name')).code, undefined);

  // Each sign-in has a token of its own, also from a phone that is signed in.
  const account = { provider: 'GOOGLE', name: 'Mina' };
  const { token } = await (await post(`${url}/social/token`, account)).json();
  const signIn = async () => {
    const { data } = await mina.ask(
      `mutation ($token: String) {
        ssoSignin(input: { provider: GOOGLE, idToken: $token }) { accessToken }
      }`,
      { token },
      'session',
    );
    return data.ssoSignin.accessToken;
  };
  const { session } = mina;
  const first = await signIn();
  mina.session = `Bearer ${first}`;
  notEqual(await signIn(), first);

  // An ended session hears nothing any more.
  mina.session = session;
  equal((await mina.ask(rename, { nickname: 'Mimi' }, 'name')).code, 'AU0001');
});
