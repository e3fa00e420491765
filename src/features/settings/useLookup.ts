import { useEffect, useState } from 'react';

/** What a service of the phone answers; `before`, and when it fails, a stand-in. */
export const useLookup = <Value>(ask: () => Promise<Value>, before: Value) => {
  const [answer, setAnswer] = useState(before);
  useEffect(() => {
    ask().then(setAnswer, () => {});
  }, [ask]);
  return answer;
};
