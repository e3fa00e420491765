import type { Page } from '@playwright/test';
import { ask, takeDailyPebbles, takeWelcomePebbles } from '../../e2e/steps.ts';
import { countLongFrames, fling, measureWhile } from './phone.ts';

type Thing = { id: string; item?: Thing };

const copyOf = (thing: Thing, count: number): Thing => ({
  ...thing,
  id: `${thing.id}-${count}`,
  ...(thing.item && { item: copyOf(thing.item, count) }),
});

/** From now on, each list of furniture or outfits is as long as that. */
const lengthenLists = (page: Page, length: number) => {
  const lengthen = (things: Thing[]) =>
    Array.from({ length }, (_, count) => things[count % things.length])
      .filter((thing) => thing !== undefined)
      .map(copyOf);
  return page.route('**/graphql', async (route) => {
    // Only browsers know every name below `localhost`.
    const { host, port, pathname } = new URL(route.request().url());
    const response = await route.fetch({
      url: `http://127.0.0.1:${port}${pathname}`,
      headers: { ...route.request().headers(), host },
    });
    const json = await response.json();
    const { objetTheme, objetItems, coupleObjetItems, couplePetSkins } = json.data ?? {};
    if (objetTheme) objetTheme.items = lengthen(objetTheme.items);
    for (const list of [objetItems, coupleObjetItems, couplePetSkins].filter(Boolean)) {
      const things = list.edges.map(({ node }: { node: Thing }) => node);
      list.edges = lengthen(things).map((node) => ({ node }));
    }
    await route.fulfill({ response, json });
  });
};

const BUNDLES = '{ petSkinBundles { edges { node { id } } } }';
const DRAW = 'mutation ($id: ID!) { drawPetSkin(petSkinBundleId: $id) { hasAllSkins } }';

/** How a couple looks through more furniture and outfits than there are. */
export const measureLongLists = async (mina: Page, length: number) => {
  await takeWelcomePebbles(mina);
  await takeDailyPebbles(mina);
  const { petSkinBundles } = await ask(mina, BUNDLES);
  await ask(mina, DRAW, { id: petSkinBundles.edges.at(-1).node.id });
  await lengthenLists(mina, length);

  const press = (name: string | RegExp) => mina.getByRole('button', { name }).first().click();
  const measure = async (open: () => Promise<unknown>) => {
    await mina.goto(new URL('/', mina.url()).href);
    await mina.getByRole('button', { name: /^Pebble/ }).waitFor();
    await mina.waitForTimeout(1_000);
    const longFrames = await countLongFrames(mina, open);
    return {
      ...(await measureWhile(mina, () => fling(mina, 'up'))),
      'frames over 50 ms while it opens': longFrames,
    };
  };
  return {
    'furniture of a theme': await measure(async () => {
      await press(/^Pebble/);
      await press('First Home');
      await mina.getByRole('button', { name: 'Armchair' }).first().waitFor();
    }),
    'furniture for a place': await measure(async () => {
      await press('Interior Decor');
      await press('Rug');
      await mina.getByRole('button', { name: 'Round Rug' }).first().waitFor();
    }),
    outfits: await measure(async () => {
      await press('Outfits');
      await mina.getByRole('radio').nth(1).waitFor();
    }),
  };
};
