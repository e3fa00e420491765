import attDe from '../../assets/images/att/att_idfa_de.png';
import attEn from '../../assets/images/att/att_idfa_en.png';
import attEs from '../../assets/images/att/att_idfa_es.png';
import attFr from '../../assets/images/att/att_idfa_fr.png';
import attJa from '../../assets/images/att/att_idfa_ja.png';
import attKo from '../../assets/images/att/att_idfa_ko.png';
import attTw from '../../assets/images/att/att_idfa_tw.png';
import tipDe from '../../assets/images/petInteractionTutorial_DE.png';
import tipEn from '../../assets/images/petInteractionTutorial_EN.png';
import tipEs from '../../assets/images/petInteractionTutorial_ES.png';
import tipFr from '../../assets/images/petInteractionTutorial_FR.png';
import tipJa from '../../assets/images/petInteractionTutorial_JA.png';
import tipKo from '../../assets/images/petInteractionTutorial_KO.png';
import tipTw from '../../assets/images/petInteractionTutorial_TW.png';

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
