/*
 * Plays two phones through the server from the first answer to a named pet, checking after an act
 * what the other partner hears or sees. The steps build on each other: pebbles, question numbers
 * and the pet's growth all carry over, so a step moved or dropped changes the numbers expected
 * later.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import { PET_NAME_PRICE, WELCOME_PEBBLES } from '../src/rules.ts';
import { serverTest } from './testing.ts';

serverTest('a couple lives through its first three days', async ({ phone, forward }) => {
  const mina = await phone('Mina');
  await mina.listen();
  equal((await mina.answer('Your laugh')).data.saveQnaAnswer.answerStatus, 'ONLY_ME');

  const jun = await phone('Jun');
  await jun.listen();
  const code = await mina.code();
  // As she reads it out.
  const typed = `${code.slice(0, 4)} – ${code.slice(4).toLowerCase()}`;
  // The dash, the spaces and the lower case must not keep the code from being accepted.
  equal((await jun.connect(typed)).data.connectCouple.status, 'CONNECTED');
  match((await mina.heard('CONNECT_COUPLE')).body ?? '', /Jun/);

  const unread = await jun.latestQuestion();
  // Mina answered before they were a couple; Jun learns that she did, but her text stays null
  // until he answers too.
  deepEqual([unread.answerStatus, unread.partnerAnswer], ['ONLY_PARTNER', null]);
  await jun.answer('Your hat');
  equal((await mina.heard('SAVE_QNA_ANSWER')).data.qnaId, unread.id);
  equal((await mina.latestQuestion()).partnerAnswer.text, 'Your hat');

  const welcome = 'mutation { getWelcomePebble { pebble } }';
  equal((await mina.ask(welcome)).data.getWelcomePebble.pebble, WELCOME_PEBBLES);
  // Both gifts go into one shared purse, so the second partner sees the double amount.
  equal((await jun.ask(welcome)).data.getWelcomePebble.pebble, 2 * WELCOME_PEBBLES);

  const { data } = await mina.ask(
    '{ pairloTimes(input: { hour: 12, usedItem: false }) { hour minute isSettable } }',
  );
  const chosen = data.pairloTimes.find(({ isSettable }: { isSettable: boolean }) => isSettable);
  const choose = `mutation ($hour: Int!, $minute: Int!) {
    initPairloTime(input: { hour: $hour, minute: $minute }) { isSettable }
  }`;
  equal((await mina.ask(choose, chosen)).code, undefined);
  // Repeating her own choice is no error, while a different time from Jun is refused once one is
  // set.
  equal((await mina.ask(choose, chosen)).code, undefined);
  equal((await jun.ask(choose, { hour: 13, minute: 0 })).code, 'CF0001');

  const next = 'mutation { createNextQna { number } }';
  // Day 1 was answered above. Both must answer within each round, or the next PAIRLO_TIME would
  // not say BOTH.
  for (const day of [2, 3]) {
    await forward(24);
    equal((await jun.heard('PAIRLO_TIME')).data.qnaAnswerStatus, 'BOTH');
    equal((await jun.ask(next)).data.createNextQna.number, day);
    equal((await mina.ask(next)).code, 'CF0001');
    await mina.heard('CREATE_NEXT_QNA');
    await Promise.all([mina.answer(`Day ${day}`), jun.answer(`Day ${day}`)]);
  }

  // Three shared answers let the egg grow twice; each partner watches at their own pace.
  const look = `{
    userStatus { evolvePetInfo { nextPet { evolutionStatus } } }
    couple { activePet { pet { evolutionStatus } } }
  }`;
  const watch = 'mutation { checkPetEvolve }';
  await mina.ask(watch);
  await mina.ask(watch);
  // The egg has two steps to show, so this third call finds none left and must leave her pet at 2.
  // Jun has not watched, and his next step is still 1.
  await mina.ask(watch);
  const [hers, his] = [(await mina.ask(look)).data, (await jun.ask(look)).data];
  equal(hers.userStatus.evolvePetInfo, null);
  equal(hers.couple.activePet.pet.evolutionStatus, 2);
  equal(his.userStatus.evolvePetInfo.nextPet.evolutionStatus, 1);

  const name = 'mutation { namingPet(input: { petName: "Bean" }) { couple { pebble } } }';
  const left = 2 * WELCOME_PEBBLES - PET_NAME_PRICE;
  equal((await jun.ask(name)).data.namingPet.couple.pebble, left);
  // The push carries the balance as a string, and the strict `equal` would not take the number.
  equal((await mina.heard('NAMING_PET')).data.currentPebble, `${left}`);
});
