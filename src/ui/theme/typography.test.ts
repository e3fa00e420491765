import { pairloTheme } from './colors';

test.each([
  ['en', 'title1Bold', { fontFamily: 'GyeonggiBatangB', fontSize: 20, color: '#444444' }],
  ['ja', 'title1Bold', { fontFamily: 'Mamelon-4-Hi-Regular', fontSize: 17, color: '#000000' }],
  ['de', 'title1Bold', { fontFamily: 'Contra', fontSize: 20, color: '#444444' }],
  ['de', 'emotion', { fontFamily: 'Contra', fontSize: 13, lineHeight: 23 }],
  ['tw', 'itemBody', { fontFamily: 'huninn_abridged-regular', fontSize: 13, lineHeight: 16 }],
  ['tw', 'emotion', { fontFamily: 'NanumJungHagSaeng, huninn_abridged-regular', fontSize: 15 }],
  ['ko', 'number4', { fontFamily: 'MarkMyWords', fontSize: 15, paddingTop: 4 }],
] as const)('%s sets %s in its own look', (language, variant, look) => {
  expect(pairloTheme.light[language].fonts[variant]).toMatchObject(look);
});
