import { type Environment, fetchQuery } from 'relay-runtime';
import type { ObjetThemeQuery } from '#/__generated__/ObjetThemeQuery.graphql';
import { objetThemeQuery } from '#/operations/objet/Objet';

/** Brings every page that shows the theme up to date. */
export const reloadTheme = (environment: Environment, id: string) => {
  fetchQuery<ObjetThemeQuery>(environment, objetThemeQuery, { id }).subscribe({ error() {} });
};
