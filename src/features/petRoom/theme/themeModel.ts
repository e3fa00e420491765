/*
 * Gives the theme's type without null, and counts each event type except NORMAL as limited.
 */
import type { ObjetThemeQuery$data } from '#/__generated__/ObjetThemeQuery.graphql';

export type ObjetTheme = NonNullable<ObjetThemeQuery$data['objetTheme']>;

export const isLimited = ({ eventType }: Pick<ObjetTheme, 'eventType'>) => eventType !== 'NORMAL';
