import { type ComponentType, useEffect, useState } from 'react';

const JOIN_AFTER_MS = 500;
const TRY_AGAIN_AFTER_MS = 5_000;

type Props<Passed> = {
  /** Brings a component in a chunk of its own. */
  load: () => Promise<ComponentType<Passed>>;
  props: Passed;
};

/** Something beside a page that comes once that is in sight. Until it can load, the page goes on without it. */
export function JoinLater<Passed extends object>({ load, props }: Props<Passed>) {
  const [Loaded, setLoaded] = useState<ComponentType<Passed>>();
  useEffect(() => {
    const join = () =>
      load().then(
        (component) => setLoaded(() => component),
        () => {
          timer = setTimeout(join, TRY_AGAIN_AFTER_MS);
        },
      );
    let timer = setTimeout(join, JOIN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [load]);
  return Loaded && <Loaded {...props} />;
}
