/*
 * Plays the phone's part in adding a photo: ask for a form, post a picture to its address, create
 * an entry from the objectId and path that came with it, then fetch the entry's url. The helpers
 * follow this order, as upload needs askForm and create needs what upload returns. The tests
 * change one step at a time and read the picture again, so a status such as 404 tells that it has
 * gone.
 */
import { deepEqual, equal, notEqual } from 'node:assert/strict';
import { once } from 'node:events';
import { connect } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { type Phone, post, serverTest } from './testing.ts';

/**
 * The eight bytes that open a PNG file, with plain text where the image data would be. That is
 * enough for the server, and the text tells one picture from another.
 */
const png = (text: string) =>
  Buffer.concat([Buffer.from('89504e470d0a1a0a', 'hex'), Buffer.from(text)]);

/**
 * Hands back the JSON whatever the status, so a test can also look at a refusal.
 */
const askForm = async ({ url, session }: Phone) =>
  (
    await post(
      `${url}/v2/kinlog/s3-presigned-post`,
      { mimeType: 'image/jpeg' },
      { authorization: session },
    )
  ).json();

const send = async (url: string, picture: Buffer) => {
  const body = new FormData();
  // The part claims to be a JPEG while its bytes begin as a PNG. As the tests expect image/png
  // back, the type has to come from the bytes.
  body.append('file', new Blob([new Uint8Array(picture)], { type: 'image/jpeg' }), 'any');
  return (await fetch(url, { method: 'POST', body })).status;
};

const upload = async (phone: Phone, text: string) => {
  const { objectId, path, preSignedPost } = await askForm(phone);
  equal(await send(preSignedPost.url, png(text)), 204);
  return { objectId, path };
};

const create = async (phone: Phone, picture: object) => {
  const { data, code } = await phone.ask(
    `mutation ($input: CreateKinlogPhotoInput!) {
      createKinlogPhoto(input: $input) {
        edges { node { id subset { ... on KinlogPhotoNode { url sequence } } } }
      }
    }`,
    { input: { ...picture, plainDateString: '20240601' } },
  );
  // A refused mutation has no createKinlogPhoto; the result then holds the code and an undefined
  // id.
  const node = data.createKinlogPhoto?.edges[0].node;
  return { code, id: node?.id, ...node?.subset };
};

const see = async (url: string) => {
  const response = await fetch(url);
  // Skips the eight leading bytes that png adds, which leaves the text.
  const text = Buffer.from(await response.arrayBuffer()).toString('latin1', 8);
  return response.ok ? [response.headers.get('content-type'), text] : response.status;
};

serverTest('a photo reaches the partner and goes with its entry', async ({ couple }) => {
  const { mina, jun } = await couple();
  await jun.listen();
  const picture = await upload(mina, 'breakfast');
  const photo = await create(mina, picture);
  // The same upload sent twice gives the same id, url and sequence, not a second entry.
  deepEqual(await create(mina, picture), photo);
  deepEqual(await see(photo.url), ['image/png', 'breakfast']);
  const { body, data } = await jun.heard('CREATE_KINLOG_DIARY');
  deepEqual([body, JSON.parse(data.extra ?? '').id], ['📷 A photo', photo.id]);
  equal(data.triggerNotificationData, undefined);
  const second = await create(jun, await upload(jun, 'lunch'));
  equal(second.sequence > photo.sequence, true);
  // Each of them has one a day.
  const other = await create(jun, await upload(jun, 'soup'));
  // The second photo of the day takes over the entry: id and sequence stay, and the url of the
  // lunch stops working.
  deepEqual([other.id, other.sequence], [second.id, second.sequence]);
  deepEqual([await see(other.url), await see(second.url)], [['image/png', 'soup'], 404]);

  const replace = async (kinlogId: string, text: string) => {
    const { data } = await mina.ask(
      `mutation ($input: UpdateKinlogPhotoInput!) {
        updateKinlogPhoto(input: $input) {
          kinlog { id subset { ... on KinlogPhotoNode { url sequence } } }
        }
      }`,
      { input: { ...(await upload(mina, text)), kinlogId } },
    );
    return data.updateKinlogPhoto.kinlog.subset;
  };
  // Replacing keeps the entry's place in the sequence but moves the picture to a new url.
  const { url, sequence } = await replace(photo.id, 'brunch');
  equal(sequence, photo.sequence);
  notEqual(url, photo.url);
  deepEqual(await see(url), ['image/png', 'brunch']);
  equal(await see(photo.url), 404);

  // Jun deletes an entry that Mina made. Its current picture goes with it, while the one in Jun's
  // own entry stays.
  await jun.ask(
    `mutation ($id: ID!) { deleteKinlogPhoto(input: { kinlogId: $id }) { kinlog { id } } }`,
    { id: photo.id },
  );
  equal(await see(url), 404);
  deepEqual(await see(other.url), ['image/png', 'soup']);

  // Who is left alone replaces photos, but adds none.
  await jun.ask('mutation { resetUser }');
  // This entry was Jun's, and Mina can still replace its picture after he has left. Below, her
  // upload succeeds and only the new entry is refused.
  deepEqual(await see((await replace(other.id, 'tea')).url), ['image/png', 'tea']);
  equal((await create(mina, await upload(mina, 'toast'))).code, 'CF0001');
});

serverTest('only pictures get in, and only where they were asked for', async (server) => {
  const { mina, jun } = await server.couple();
  const alone = await server.phone('Ana');
  equal((await askForm(alone)).preSignedPost, undefined);

  const form = await askForm(mina);
  const { url } = form.preSignedPost;
  // One more character makes the address invalid. None of the refusals up to the first good upload
  // uses up the form.
  equal(await send(`${url}0`, png('forged')), 403);
  equal(await send(url, Buffer.from('<script>')), 415);
  // 21 MiB is too much, whereas the last test begins uploads of 20 MiB.
  const huge = new Uint8Array(21 * 1024 * 1024);
  equal((await fetch(url, { method: 'POST', body: huge })).status, 413);
  // Nothing has been uploaded yet, so there is no picture for an entry to take.
  equal((await create(mina, { objectId: form.objectId, path: form.path })).code, 'CF0001');
  equal(await send(url, png('first')), 204);
  equal(await send(url, png('second')), 403);
  const { objectId, path } = form;
  equal((await create(alone, { objectId, path })).code, 'CF0001');

  const late = await askForm(jun);
  // The clock moves in hours: 0.2 is twelve minutes, after which an unused form is refused. The
  // picture uploaded before that stays until a further 24 hours have passed without an entry.
  await server.forward(0.2);
  equal(await send(late.preSignedPost.url, png('late')), 403);
  deepEqual(await see(`${mina.url}${path}`), ['image/png', 'first']);
  await server.forward(24);
  equal(await see(`${mina.url}${path}`), 404);
});

serverTest('a couple keeps its newest thirty pictures that no entry has taken', async (server) => {
  const { mina, jun } = await server.couple();
  const breakfast = await create(mina, await upload(mina, 'breakfast'));
  const { path } = await upload(mina, 'lunch');
  // Forms count even when nothing is uploaded. Lunch is the first and these are 29 more, thirty in
  // all; the next one pushes lunch out. Breakfast belongs to an entry and isn't counted.
  for (let count = 1; count < 30; count += 1) await askForm(jun);
  deepEqual(await see(`${mina.url}${path}`), ['image/png', 'lunch']);
  await askForm(jun);
  equal(await see(`${mina.url}${path}`), 404);
  deepEqual(await see(breakfast.url), ['image/png', 'breakfast']);
});

serverTest('uploads that never end fill no more than a few places', async (server) => {
  const { mina } = await server.couple();
  const { host, hostname, port, pathname } = new URL((await askForm(mina)).preSignedPost.url);
  // Raw sockets can announce 20 MiB and then send none of it, so each upload stays open. Expect:
  // 100-continue makes the server answer before the body, which shows that it has accepted the
  // request.
  const begun = Array.from({ length: 6 }, () => {
    const phone = connect(Number(port), hostname);
    const size = 20 * 1024 * 1024;
    const headers = [`Host: ${host}`, `Content-Length: ${size}`, 'Expect: 100-continue'];
    phone.write(`POST ${pathname} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
    return phone;
  });
  // The server has let them begin.
  await Promise.all(begun.map((phone) => once(phone, 'data')));
  const own = upload(mina, 'breakfast');
  // The timer wins the race because six open uploads leave no room for a seventh. It waits rather
  // than fails, and goes through once one of the six is cut off.
  equal(await Promise.race([own, wait(300, 'waits')]), 'waits');
  begun[0]?.destroy();
  equal((await own).objectId.length, 36);
  for (const phone of begun) phone.destroy();
});
