import { array, number, string, type } from 'superstruct';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { commonUtils } from '#/utils/commonUtils';

/** For so long the server knows what has come of a key. */
const KNOWN_FOR_MS = 60 * 60 * 1000;

const changes = array(type({ key: string(), names: array(string()), askedAt: number() }));

const read = () => {
  const since = Date.now() - KNOWN_FOR_MS;
  const known = keyValueStorage.getObject(STORAGE.UNANSWERED_CHANGES, changes) ?? [];
  return known.filter(({ askedAt }) => askedAt > since);
};
const write = (unanswered: ReturnType<typeof read>) =>
  keyValueStorage.setObject(STORAGE.UNANSWERED_CHANGES, unanswered);

/** What the server has been asked to do, without an answer so far. It outlives a restart of the app. */
export const unansweredChanges = {
  /** Gives the key of the change that goes by one of these names, or a new one. */
  begin(names: string[]) {
    const unanswered = read();
    const [former] = names.flatMap(
      (name) => unanswered.find((change) => change.names.includes(name)) ?? [],
    );
    const key = former?.key ?? commonUtils.randomUUID();
    const allNames = [...new Set([...names, ...(former?.names ?? [])])];
    const others = unanswered.filter((change) => change !== former);
    write([...others, { key, names: allNames, askedAt: Date.now() }]);
    return { key, isRepeated: former !== undefined };
  },

  end(key: string) {
    const unanswered = read();
    const others = unanswered.filter((change) => change.key !== key);
    if (others.length < unanswered.length) write(others);
  },
};
