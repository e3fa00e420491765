import { number, type } from 'superstruct';
import { keyValueStorage } from './keyValueStorage';
import { STORAGE } from './storageKeys';

beforeEach(() => keyValueStorage.instance.clearAll());

test.each([
  ['{"successPebble":6}', { successPebble: 6 }],
  ['{"successPebble":"6"}', undefined],
  ['{"successPebble":', undefined],
  [undefined, undefined],
])('an object stored as %s reads as %j', (text, value) => {
  if (text) keyValueStorage.set('key', text);
  const config = type({ successPebble: number() });
  expect(keyValueStorage.getObject('key', config)).toEqual(value);
  expect(keyValueStorage.getString('key')).toBe(text);
});

test('the end of a session leaves on the phone only what is no secret of the couple', () => {
  for (const key of Object.values(STORAGE)) keyValueStorage.set(key, 1);
  keyValueStorage.set('DeploymentEnvStore-storage', '{}');
  keyValueStorage.safeClearAll();
  expect(keyValueStorage.getAllKeys().sort()).toEqual([
    'forkCount',
    'isDormantTutorialPressed',
    'isInteractionTutorialPressed',
    'isKinlogTutorialPressed',
    'lastAgreementRequestDate',
    'latestLogin',
    'review',
    'serverType',
  ]);
});
