/*
 * Follows a payment from the store's receipt to the couple's purse. pay fetches a receipt, which
 * gives the couple nothing until buy hands it in; isUsed asks about it, and purse reads what the
 * couple has. The tests rely on a receipt staying unused after a refusal and on the purse being
 * the same for both partners. Amounts come from src/rules.ts.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import { GOLD_PRODUCT, PEBBLE_EXCHANGES, RUBY_PACKS, storeId } from '../src/rules.ts';
import { type Phone, post, serverTest } from './testing.ts';

const globalId = (type: string, id: string) => Buffer.from(`${type}:${id}`).toString('base64');

/** What the store hands out to whoever pays. */
const pay = async ({ url }: Phone, product: string): Promise<string> => {
  const answer = await post(`${url}/store/receipts`, { productId: storeId(product) });
  return (await answer.json()).transactionReceipt;
};

const buy = (phone: Phone, product: string, purchaseReceipt: string) => {
  // The kind decides three things that must fit together: the mutation, its input type and the
  // node type in the id. With gem_pack_small these are purchaseRubyProduct,
  // PurchaseRubyProductInput and RubyProductNode.
  const [type, field] =
    product === GOLD_PRODUCT
      ? ['Membership', 'purchaseMembershipProduct']
      : ['Ruby', 'purchaseRubyProduct'];
  return phone.ask(
    `mutation ($input: Purchase${type}ProductInput!) { ${field}(input: $input) { couple { ruby } } }`,
    {
      input: {
        id: globalId(`${type}ProductNode`, product),
        iapProvider: 'GOOGLE',
        purchaseReceipt,
      },
    },
  );
};

const isUsed = async (phone: Phone, purchaseReceipt: string) => {
  const { data } = await phone.ask(
    `query ($input: VerifyInAppProductPurchaseInput!) {
      verifyInAppProductPurchase(input: $input) { isUsed }
    }`,
    { input: { iapProvider: 'GOOGLE', purchaseReceipt } },
  );
  return data.verifyInAppProductPurchase.isUsed;
};

const purse = async (phone: Phone) => {
  const { data } = await phone.ask(`{
    couple { ruby pebble premiumDeadline goldMembershipBuyer { subset { ... on ActiveUserSubset { nickname } } } }
    items(input: {}) { edges { node { type value count } } }
  }`);
  const { ruby, pebble, premiumDeadline, goldMembershipBuyer } = data.couple;
  // Gold is shortened to its year and a ticket to words such as "1 PAIRLO_TIME_TICKET 0", so that
  // a test can compare them directly. A missing deadline or buyer becomes null.
  return {
    ruby,
    pebble,
    gold: premiumDeadline?.slice(0, 4) ?? null,
    buyer: goldMembershipBuyer?.subset.nickname ?? null,
    tickets: data.items.edges.map(
      ({ node }: { node: { type: string; value: number; count: number } }) =>
        `${node.count} ${node.type} ${node.value}`,
    ),
  };
};

serverTest('a receipt is good for one pack, once and for ever', async ({ couple, phone, url }) => {
  const { mina, jun } = await couple();
  await jun.listen();
  const receipt = await pay(mina, 'gem_pack_small');

  // The three refusals, for another pack, another kind and an unknown receipt, must not use the
  // receipt up: it is still good below.
  equal((await buy(mina, 'gem_pack_large', receipt)).code, 'CF0001');
  equal((await buy(mina, GOLD_PRODUCT, receipt)).code, 'CF0001');
  equal((await buy(mina, 'gem_pack_small', 'made up')).code, 'CF0001');
  deepEqual([await isUsed(mina, receipt), await isUsed(mina, 'made up')], [false, false]);

  equal(
    (await buy(mina, 'gem_pack_small', receipt)).data.purchaseRubyProduct.couple.ruby,
    RUBY_PACKS.gem_pack_small,
  );
  // Push data are strings, so the number is compared as one.
  equal(
    (await jun.heard('PURCHASE_RUBY_PRODUCT')).data.currentRuby,
    `${RUBY_PACKS.gem_pack_small}`,
  );
  equal(await isUsed(jun, receipt), true);
  // A used receipt has a code of its own, for the partner as well, and adds no second pack.
  equal((await buy(jun, 'gem_pack_small', receipt)).code, 'SP0005');
  equal((await purse(mina)).ruby, RUBY_PACKS.gem_pack_small);

  // Her own couple goes with her, and the receipt that it was paid with doesn't come back to life.
  const alone = await phone('Alone');
  const own = await pay(alone, 'gem_pack_small');
  await buy(alone, 'gem_pack_small', own);
  await alone.ask('mutation { resetUser }');
  equal((await buy(mina, 'gem_pack_small', own)).code, 'SP0005');

  equal((await post(`${url}/store/receipts`, { productId: 'anything' })).status, 400);
});

serverTest('gold is for two, and a second payment is not for nothing', async (server) => {
  const { mina, jun } = await server.couple();
  const alone = await server.phone('Alone');
  const early = await pay(alone, GOLD_PRODUCT);
  // Without a partner there is no gold, and the receipt stays unused.
  equal((await buy(alone, GOLD_PRODUCT, early)).code, 'CF0001');
  equal(await isUsed(alone, early), false);

  const [hers, his] = [await pay(mina, GOLD_PRODUCT), await pay(jun, GOLD_PRODUCT)];
  await jun.listen();
  await buy(mina, GOLD_PRODUCT, hers);
  match((await jun.heard('PURCHASE_MEMBERSHIP_PRODUCT')).body ?? '', /Mina/);
  await buy(jun, GOLD_PRODUCT, his);
  const shared = await purse(jun);
  // The second payment leaves the gold in Mina's name; beside it the couple now has two tickets.
  deepEqual([shared.gold, shared.buyer], ['2099', 'Mina']);
  deepEqual(shared.tickets, [
    `1 RUBY_TICKET ${RUBY_PACKS.gem_pack_large}`,
    '1 PAIRLO_TIME_TICKET 0',
  ]);

  // It stays where it was bought, for whoever comes back.
  const code = await mina.code();
  // Leaving takes Jun away from the gold, and joining Alone brings him none. It is back as soon as
  // he restores his first couple with the code noted above.
  await jun.ask('mutation { resetUser }');
  await jun.introduce();
  await jun.connect(await alone.code());
  equal((await purse(jun)).gold, null);
  equal((await purse(mina)).gold, '2099');
  await jun.ask('mutation { resetUser }');
  await jun.introduce();
  await jun.ask(
    'mutation ($code: String!) { restoreCouple(input: { uniqueCode: $code }) { id } }',
    { code },
  );
  deepEqual([(await purse(jun)).gold, (await purse(jun)).buyer], ['2099', 'Mina']);
});

serverTest('rubies become pebbles while there are enough', async ({ couple }) => {
  const { mina, jun } = await couple();
  await buy(mina, 'gem_pack_small', await pay(mina, 'gem_pack_small'));
  const { data } = await mina.ask('{ pebbleProducts { edges { node { id price pebble } } } }');
  // The first product in the list is taken to be the first of PEBBLE_EXCHANGES, whose figures are
  // used for the sums below.
  const [small, , large] = data.pebbleProducts.edges.map(
    ({ node }: { node: { id: string } }) => node.id,
  );
  const exchange = (id: string) =>
    mina.ask(
      `mutation ($id: ID!) { purchasePebbleProduct(input: { id: $id }) { couple { ruby pebble } } }`,
      { id },
    );
  await jun.listen();
  // The pack pays for two small exchanges, but neither for a third nor for the large one.
  equal((await exchange(large)).code, 'SP0002');
  equal((await exchange(small)).code, undefined);
  equal((await exchange(small)).code, undefined);
  equal((await exchange(small)).code, 'SP0002');
  const [{ rubies, pebbles }] = PEBBLE_EXCHANGES;
  const { ruby, pebble } = await purse(jun);
  deepEqual([ruby, pebble], [RUBY_PACKS.gem_pack_small - 2 * rubies, 2 * pebbles]);
  // heard finds the earlier message of the two exchanges, so it tells of the purse after one: one
  // price less and one lot of pebbles.
  const { currentRuby, currentPebble } = (await jun.heard('PURCHASE_PEBBLE_PRODUCT')).data;
  deepEqual([currentRuby, currentPebble], [`${RUBY_PACKS.gem_pack_small - rubies}`, `${pebbles}`]);
});
