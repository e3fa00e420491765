import { branch } from '#/app/routes/branch';

export const UserActivatePage = branch(
  async () => (await import('./UserActivatePage')).UserActivatePage,
);
