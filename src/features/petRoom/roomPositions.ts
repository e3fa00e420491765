/*
 * Turns the couple's active objets into a list with one entry for every objet type. LEFT_WALL is
 * looked up as leftWall, and a place with nothing in it stays in the list with null.
 */
import type { CoupleQuery$data } from '#/__generated__/CoupleQuery.graphql';
import { ObjetType } from '#/operations/petSpace/objetType';
import { commonUtils } from '#/utils/commonUtils';
import type { PositionEntry } from './PetSpace';

type ActiveObjets = NonNullable<CoupleQuery$data['couple']>['activeObjetItem'];

/** What stands where in the couple's room. */
export const roomPositions = (objets: ActiveObjets): PositionEntry[] =>
  Object.values(ObjetType).map((position) => ({
    position,
    fragmentKey:
      objets[commonUtils.upperSnakeCaseToCamelCase(position) as keyof ActiveObjets] ?? null,
  }));
