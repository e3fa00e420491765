import { type ComponentType, useEffect, useState } from 'react';

const JOIN_AFTER_MS = 500;

type Props = {
  /** Brings a component in a chunk of its own. */
  load: () => Promise<ComponentType>;
};

/** Something beside the pages that comes once they are in sight. When it can't load, they go on without it. */
export function JoinLater({ load }: Props) {
  const [Loaded, setLoaded] = useState<ComponentType>();
  useEffect(() => {
    const join = () =>
      load().then(
        (component) => setLoaded(() => component),
        () => {},
      );
    const timer = setTimeout(join, JOIN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [load]);
  return Loaded && <Loaded />;
}
