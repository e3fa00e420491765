import { deepEqual } from 'node:assert/strict';
import { serverTest } from './testing.ts';

serverTest('a pet’s name is paid for once, however often it is sent', async ({ couple }) => {
  const { mina, jun } = await couple();
  for (const phone of [mina, jun]) await phone.ask('mutation { getWelcomePebble { pebble } }');
  await Promise.all([mina.answer('One'), jun.answer('Two')]);
  const send = async (mutation: string, petName: string) => {
    const { data, code } = await mina.ask(
      `mutation { ${mutation}(input: { petName: "${petName}" }) {
        couple { pebble activePet { pet { petName } } }
      } }`,
    );
    const named = data[mutation]?.couple;
    return named ? [named.activePet.pet.petName, named.pebble] : code;
  };
  deepEqual(await send('namingPet', 'Bean'), 'CF0001');
  await mina.ask('mutation { checkPetEvolve }');

  for (const [mutation, petName, answer] of [
    ['renamingPet', 'Bean', 'CF0001'],
    ['namingPet', '123456789', 'CF0001'],
    ['namingPet', ' 👩‍👩‍👧‍👦ean ', ['👩‍👩‍👧‍👦ean', 170]],
    ['namingPet', '👩‍👩‍👧‍👦ean', ['👩‍👩‍👧‍👦ean', 170]],
    ['namingPet', 'Pea', 'CF0001'],
    ['renamingPet', 'Pea', ['Pea', 20]],
    ['renamingPet', 'Pea', ['Pea', 20]],
    ['renamingPet', 'Bean', 'SP0001'],
  ] as const)
    deepEqual(await send(mutation, petName), answer, `${mutation} ${petName}`);
});
