export { OBJET_TRANSLATION_KEY_MAPPER, ObjetType } from '../../operations/petSpace/objetType';
