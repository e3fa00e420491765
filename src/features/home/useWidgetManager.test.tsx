/*
 * Renders the real widget hook with generated Relay data and compares what arrives in the widget
 * store. Home loads the couple and mounts Widgets once there is one, as the hook can't do without
 * it. The cases differ only in the memo: none, one by an active partner and one by an inactive
 * partner.
 */
import { render } from '@testing-library/react';
import { RelayEnvironmentProvider, useLazyLoadQuery } from 'react-relay';
import { createMockEnvironment, MockPayloadGenerator } from 'relay-test-utils';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import '#/locales/i18n';
import { coupleQuery } from '#/operations/couple/Couple';
import { widgets } from '#/platform/widgets';
import { useWidgetManager } from './useWidgetManager';

function Home() {
  const { couple } = useLazyLoadQuery<CoupleQuery>(coupleQuery, {});
  return couple && <Widgets couple={couple} />;
}
function Widgets({ couple }: { couple: NonNullable<CoupleQuery['response']['couple']> }) {
  useWidgetManager({ couple, pet: couple.activePet.pet });
  return null;
}

/**
 * Month 2 is March. Noon local time is turned into ISO and formatted back in the same zone, so the
 * expected day holds wherever the test runs.
 */
const createdAt = new Date(2024, 2, 5, 12).toISOString();
const writtenBy = (subset: object) => ({ text: 'Milk, please', createdAt, writer: { subset } });

// Without a memo the placeholders appear. An inactive writer has no nickname, so the author falls
// back to 'My love' while text and date remain.
test.each([
  [null, 'Leave a memo for your love.', 'Pairlo', 'Dec --.----'],
  [
    writtenBy({ __typename: 'ActiveUserSubset', nickname: 'Jun' }),
    'Milk, please',
    'Jun',
    'Mar 05, 2024',
  ],
  [writtenBy({ __typename: 'InactiveUserSubset' }), 'Milk, please', 'My love', 'Mar 05, 2024'],
])('the widgets show the couple with the memo %j', async (activeMemo, memo, author, date) => {
  const environment = createMockEnvironment();
  // Queued before the render, so the query finds its answer as soon as it is sent.
  environment.mock.queueOperationResolver((operation) =>
    MockPayloadGenerator.generate(operation, {
      CoupleNode: () => ({ startDate: '20240214', activeMemo }),
      // The picture's name joins number, status and a fixed ending: 'CA', 3 and '02' give 'CA302'.
      PetNode: () => ({ petNumber: 'CA', evolutionStatus: 3 }),
    }),
  );
  render(
    <RelayEnvironmentProvider environment={environment}>
      <Home />
    </RelayEnvironmentProvider>,
  );
  const names = ['startDay', 'charImg', 'memo', 'memoAuthor', 'createdAt'];
  // The order follows names. The start day is local midnight of February 14 in milliseconds,
  // stored as a string.
  expect(await Promise.all(names.map(widgets.get))).toEqual([
    String(new Date(2024, 1, 14).getTime()),
    'CA302',
    memo,
    author,
    date,
  ]);
});
