/*
 * Takes one pet through a fixed series of naming and renaming requests and checks the name and the
 * pebbles after each. Repeating a request must not cost anything.
 */
import { deepEqual } from 'node:assert/strict';
import { PET_NAME_LIMIT, PET_NAME_PRICE, PET_RENAME_PRICE } from '../src/rules.ts';
import { post, serverTest } from './testing.ts';

serverTest('a pet’s name is paid for once, however often it is sent', async ({ url, couple }) => {
  // One name and another, and a pebble at the most.
  const each = Math.ceil((PET_NAME_PRICE + PET_RENAME_PRICE) / 2);
  await post(`${url}/test/settings`, { newCouplePebbles: each });
  // Both partners' pebbles are put together. If the prices added up to 75, each would bring 38,
  // and 1 of the 76 would be left after both payments.
  const named = 2 * each - PET_NAME_PRICE;
  const renamed = named - PET_RENAME_PRICE;
  const { mina, jun } = await couple();
  await Promise.all([mina.answer('One'), jun.answer('Two')]);
  const send = async (mutation: string, petName: string) => {
    const { data, code } = await mina.ask(
      `mutation { ${mutation}(input: { petName: "${petName}" }) {
        couple { pebble activePet { pet { petName } } }
      } }`,
    );
    const paid = data[mutation]?.couple;
    return paid ? [paid.activePet.pet.petName, paid.pebble] : code;
  };
  deepEqual(await send('namingPet', 'Bean'), 'CF0001');
  await mina.ask('mutation { checkPetEvolve }');

  // The order matters, as every row builds on the one before. The family is one visible character
  // made of several code points, and must survive trimming whole. The last row fails for lack of
  // pebbles.
  for (const [mutation, petName, answer] of [
    ['renamingPet', 'Bean', 'CF0001'],
    ['namingPet', 'a'.repeat(PET_NAME_LIMIT + 1), 'CF0001'],
    ['namingPet', ' 👩‍👩‍👧‍👦ean ', ['👩‍👩‍👧‍👦ean', named]],
    ['namingPet', '👩‍👩‍👧‍👦ean', ['👩‍👩‍👧‍👦ean', named]],
    ['namingPet', 'Pea', 'CF0001'],
    ['renamingPet', 'Pea', ['Pea', renamed]],
    ['renamingPet', 'Pea', ['Pea', renamed]],
    ['renamingPet', 'Bean', 'SP0001'],
  ] as const)
    deepEqual(await send(mutation, petName), answer, `${mutation} ${petName}`);
});
