/*
 * Builds the translation key for an objet type's name, typed as a literal.
 */
import { OBJET_TRANSLATION_KEY_MAPPER, type ObjetType } from '#/operations/petSpace/objetType';

export const placeName = (position: ObjetType) =>
  `sp1402.${OBJET_TRANSLATION_KEY_MAPPER[position]}` as const;
