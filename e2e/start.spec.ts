import { expect, test } from './phones.ts';

test('the app starts light, however much it can do', async ({ mina }) => {
  const kilobytes = await mina.evaluate(async () => {
    const page = await (await fetch('/')).text();
    return performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js') && page.includes(new URL(name).pathname))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).encodedBodySize / 1024, 0);
  });
  expect(kilobytes).toBeGreaterThan(200);
  expect(kilobytes).toBeLessThan(450);
});
