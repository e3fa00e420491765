import attDe from '#/assets/images/att/att_idfa_de.png';
import attEn from '#/assets/images/att/att_idfa_en.png';
import attEs from '#/assets/images/att/att_idfa_es.png';
import attFr from '#/assets/images/att/att_idfa_fr.png';
import attJa from '#/assets/images/att/att_idfa_ja.png';
import attKo from '#/assets/images/att/att_idfa_ko.png';
import attTw from '#/assets/images/att/att_idfa_tw.png';
import consentDe from '#/assets/images/gdpr/gdpr_de.png';
import consentEn from '#/assets/images/gdpr/gdpr_en.png';
import consentFr from '#/assets/images/gdpr/gdpr_fr.png';
import tipDe from '#/assets/images/petInteractionTutorial_DE.png';
import tipEn from '#/assets/images/petInteractionTutorial_EN.png';
import tipEs from '#/assets/images/petInteractionTutorial_ES.png';
import tipFr from '#/assets/images/petInteractionTutorial_FR.png';
import tipJa from '#/assets/images/petInteractionTutorial_JA.png';
import tipKo from '#/assets/images/petInteractionTutorial_KO.png';
import tipTw from '#/assets/images/petInteractionTutorial_TW.png';
import roomDe from '#/assets/images/petSpaceTutorial_DE.png';
import roomEn from '#/assets/images/petSpaceTutorial_EN.png';
import roomEs from '#/assets/images/petSpaceTutorial_ES.png';
import roomFr from '#/assets/images/petSpaceTutorial_FR.png';
import roomJa from '#/assets/images/petSpaceTutorial_JA.png';
import roomKr from '#/assets/images/petSpaceTutorial_KR.png';
import roomTw from '#/assets/images/petSpaceTutorial_TW.png';

// Pictures with lettering, by the couple's language.

/** 300 × 180, the phone's question about tracking. */
export const ATT_IDFA = {
  ko: attKo,
  en: attEn,
  ja: attJa,
  tw: attTw,
  es: attEs,
  de: attDe,
  fr: attFr,
};

/** 375 × 812, says that the pet likes to be touched. */
export const PET_INTERACTION_TUTORIAL = {
  ko: tipKo,
  en: tipEn,
  ja: tipJa,
  tw: tipTw,
  es: tipEs,
  de: tipDe,
  fr: tipFr,
};

/** 315 × 230, what has to be agreed to before ads may be shown. */
export const GDPR_REQUIREMENT = {
  ko: consentEn,
  en: consentEn,
  ja: consentEn,
  tw: consentEn,
  es: consentEn,
  de: consentDe,
  fr: consentFr,
};

/** 340 × 296, everything in the room has its place. */
export const PETSPACE_TUTORIAL_IMAGE = {
  ko: roomKr,
  en: roomEn,
  ja: roomJa,
  tw: roomTw,
  es: roomEs,
  de: roomDe,
  fr: roomFr,
};
