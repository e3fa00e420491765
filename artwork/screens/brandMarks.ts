// The sign-in providers' own marks, from the package simple-icons, on a grid of 30.
import { siApple, siFacebook, siGoogle, siKakaotalk, siLine } from 'simple-icons';

const path = (d: string, color: string) => `<path d="${d}" fill="${color}"/>`;
/** A mark of 24 × 24, centred on the grid. */
const placed = (mark: string, size: number) =>
  `<g transform="translate(${15 - size / 2} ${15 - size / 2}) scale(${size / 24})">${mark}</g>`;
const disc = (color: string) => `<circle cx="15" cy="15" r="15" fill="${color}"/>`;

/** The single-coloured letter, cut into its four colours. */
function googleMark(): string {
  const parts = [
    ['#ea4335', '0 4.6 0 0 24 0 24 4.6 12 12 4.35 7.9 0 6.5'],
    ['#fbbc05', '0 5.2 4.35 7.9 4.35 16.1 0 18.8'],
    ['#34a853', '0 17.2 4.35 16.1 12 12 16.1 16.9 22 21.5 22 24 0 24'],
    ['#4285f4', '12 9 24 9 24 23 20.6 20.3 15.8 16.5 12 12'],
  ];
  return parts
    .map(
      ([color, area], i) =>
        `<clipPath id="g${i}"><polygon points="${area}"/></clipPath>` +
        `<g clip-path="url(#g${i})">${path(siGoogle.path, `${color}`)}</g>`,
    )
    .join('');
}
/** The bubble alone: the mark's first outline is the yellow square around it. */
const kakaoBubble = () =>
  path(`M12${siKakaotalk.path.split('zM12')[1]?.split('z')[0]}z`, '#3c1e1e');

export const google = () => placed(googleMark(), 24);
export const apple = () => placed(path(siApple.path, '#000000'), 24);
export const kakao = () => placed(kakaoBubble(), 28);
export const kakaoRound = () => disc('#fee500') + placed(kakaoBubble(), 19);
/** The letter is a hole in the disc, so a white disc shines through it. */
export const facebook = () => placed(path(siFacebook.path, '#ffffff'), 25);
export const facebookRound = () => disc('#ffffff') + placed(path(siFacebook.path, '#4267b2'), 30);
export const line = () => placed(path(siLine.path, '#ffffff'), 26);
export const lineRound = () => disc('#00c300') + placed(path(siLine.path, '#ffffff'), 20);
