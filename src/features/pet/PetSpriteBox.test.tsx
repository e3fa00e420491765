/*
 * Checks which picture a dressed pet shows, depending on the box's status and the pet's pose.
 * Mocked data gives the pet and its outfit differently named sheets, so the address of the image
 * tells which of them was drawn.
 */
import { render } from '@testing-library/react';
import { RelayEnvironmentProvider, useLazyLoadQuery } from 'react-relay';
import { createMockEnvironment, MockPayloadGenerator } from 'relay-test-utils';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import { coupleQuery } from '#/operations/couple/Couple';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { PetSpriteBox } from './PetSpriteBox';

const sheet = { width: 400, height: 100, columns: 4, rows: 1, fps: 4, animations: { basic: [0] } };
/**
 * The missing status4 stands for a pose without a picture.
 */
const sheets = (name: string) => ({
  status1: { ...sheet, source: `${name} calm` },
  status2: { ...sheet, source: `${name} content` },
  status4: null,
});

type Props = Pick<Parameters<typeof PetSpriteBox>[0], 'petBoxStatus' | 'petStatus'>;

/**
 * Gets the fragment key through a real query, as the box takes a key and not plain data.
 */
function Pet(props: Props) {
  const { couple } = useLazyLoadQuery<CoupleQuery>(coupleQuery, {});
  return couple && <PetSpriteBox {...props} fragmentKey={couple.activePet.pet} />;
}

// The middle row shows the exception: a pet about to evolve appears without its outfit.
test.each<Props & { shown: string | undefined }>([
  { petBoxStatus: 'showPet', petStatus: 'status2', shown: 'outfit content' },
  { petBoxStatus: 'canEvolution', petStatus: 'status1', shown: 'pet calm' },
  { petBoxStatus: 'showPet', petStatus: 'status4', shown: undefined },
])('a dressed pet with $petBoxStatus and $petStatus shows: $shown', ({ shown, ...props }) => {
  const environment = createMockEnvironment();
  environment.mock.queuePendingOperation(coupleQuery, {});
  // Queued before rendering, so that the query finds its answer in the first render and the test
  // needn't wait.
  environment.mock.queueOperationResolver((operation) =>
    MockPayloadGenerator.generate(operation, {
      PetNode: () => ({ spriteDetailStatus: sheets('pet') }),
      PetSkinNode: () => ({ spriteDetailStatus: sheets('outfit') }),
    }),
  );
  const { container } = render(
    <RelayEnvironmentProvider environment={environment}>
      <PairloThemeProvider>
        <Pet {...props} />
      </PairloThemeProvider>
    </RelayEnvironmentProvider>,
  );
  // Takes the first image only. An evolving pet has an effect as well, but that comes after the
  // pet in the markup. Without an image the result is undefined, as the last row expects.
  expect(container.querySelector('img')?.getAttribute('src')).toBe(shown);
});
