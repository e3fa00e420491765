import { render, screen } from '@testing-library/react';
import { Suspense } from 'react';
import { branch } from './branch';

test('a page that was fetched ahead draws at once', async () => {
  const Page = branch(async () => () => 'here');
  await Page.prefetch();
  render(
    <Suspense fallback="waiting">
      <Page />
    </Suspense>,
  );
  expect(screen.getByText('here')).toBeTruthy();
});
