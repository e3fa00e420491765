import { renderHook } from '@testing-library/react';
import { useSettings } from '#/platform/settings';
import { useFallbackAd } from './useFallbackAd';

test.each([
  ['{"imgUris":[{"uri":"spring.png"}]}', 'spring.png'],
  ['{"imgUris":[]}', /default/],
  ['{"imgUris":"spring.png"}', /default/],
  ['spring.png', /default/],
  [undefined, /default/],
])('the remote value %s shows %s', (value, uri) => {
  const remoteConfig = value === undefined ? {} : { FALLBACK_AD: value };
  useSettings.setState({ isLoaded: true, remoteConfig });
  expect(renderHook(useFallbackAd).result.current.value?.imgUris).toEqual([
    { uri: expect.stringMatching(uri) },
  ]);
});
