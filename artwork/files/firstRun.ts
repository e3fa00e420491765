import { pobbyMark } from '../figures/pobby.ts';
import { type Frame, mask, SQUARE, sheet, still } from '../picture.ts';
import * as brand from '../screens/brandMarks.ts';
import { partingCouple, unconnectedEgg } from '../screens/connecting.ts';
import { type ConsentLanguage, consentPurposes, consentRequest } from '../screens/consent.ts';
import { pointingHand } from '../screens/hands.ts';
import { codeEgg, digitRing } from '../screens/icons.ts';
import { languageBubble } from '../screens/paper.ts';

const ICON: Frame = [30, 30];
const MARK: Frame = [236, 236];
const CONSENT_LANGUAGES: ConsentLanguage[] = ['en', 'de', 'fr'];

/** Signing in, the first questions, finding the partner. */
export const files = [
  still('images/indicatorFinger', [100, 100], 52, () => pointingHand()),
  still('images/pobby', MARK, 24, pobbyMark),
  still('images/pobby500', MARK, 24, () => `<g opacity=".35">${pobbyMark()}</g>`),
  still('images/eggEmptyPassword', ICON, 25, () => codeEgg(false)),
  still('images/eggFilledPassword', ICON, 25, () => codeEgg(true)),
  mask('images/circleOutlined', [70, 70], 70, digitRing),
  still('images/languageBubble', [190, 64], 190, languageBubble),
  sheet('codeSharePet', 190, { columns: 4, backAndForth: true, draw: unconnectedEgg }),
  sheet('coupleDisconnect', 200, {
    columns: 3,
    frame: [300, 250],
    backAndForth: true,
    draw: partingCouple,
  }),
  still('images/gdpr/gdprRequest', SQUARE, 170, consentRequest),
  ...CONSENT_LANGUAGES.map((language) =>
    still(`images/gdpr/gdpr_${language}`, [315, 230], 315, () => consentPurposes(language)),
  ),

  still('icons/icApple', ICON, 30, brand.apple),
  still('icons/icGoogle', ICON, 30, brand.google),
  still('icons/icKakao', ICON, 30, brand.kakao),
  still('icons/icKakaoRounded', ICON, 46, brand.kakaoRound),
  still('icons/icFacebook', ICON, 30, brand.facebook),
  still('icons/icFacebookRounded', ICON, 46, brand.facebookRound),
  still('icons/icLine', ICON, 30, brand.line),
  still('icons/icLineRounded', ICON, 46, brand.lineRound),
];
