/*
 * Mounts the same editor on two stacked screens and changes the store they share, to check that
 * only the screen in front reacts. Navigation has to come before the selection, so that both
 * editors are there when it changes.
 */
import { CommonActions } from '@react-navigation/native';
import { act, screen } from '@testing-library/react';
import { navigationRef } from '#/app/routes/navigationRef';
import { showPage } from '#/app/showPage.testing';
import { ObjetListModalOrganizer } from './ObjetListModalOrganizer';
import { usePetSpaceCustomPageStore } from './usePetSpaceCustomPageStore';

const Editor = () => <ObjetListModalOrganizer height={300} />;

test('of two editors above each other only the upper one opens a place', async () => {
  await showPage({ lower: Editor, upper: Editor });
  await act(async () => navigationRef.dispatch(CommonActions.navigate('upper')));
  await act(async () =>
    usePetSpaceCustomPageStore
      .getState()
      .setSelectedPetSpaceObjet({ position: 'CARPET', fragmentKey: null }),
  );
  // Hidden dialogs count too, so one opened on the covered screen would be noticed.
  expect(screen.getAllByRole('dialog', { hidden: true })).toHaveLength(1);
});
