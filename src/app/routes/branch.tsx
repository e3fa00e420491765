import { type ComponentType, use } from 'react';

/** A failed load is thrown to the error screen first; whoever asks later tries anew. */
const KEEP_FAILURE_MS = 1_000;

/**
 * A page or navigator in a chunk of its own. Once `prefetch` has brought it, it draws at once;
 * `React.lazy` would show the fallback first, and a fallback stays for 300 ms.
 */
export const branch = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  let loading: Promise<ComponentType<Props>> | undefined;
  let Loaded: ComponentType<Props> | undefined;

  const start = async () => {
    try {
      Loaded = await load();
      return Loaded;
    } catch (error) {
      setTimeout(() => {
        loading = undefined;
      }, KEEP_FAILURE_MS);
      throw error;
    }
  };
  const request = () => {
    loading ??= start();
    return loading;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: branches are made once, as modules load.
  const Branch = (props: Props) => {
    const Page = Loaded ?? use(request());
    return <Page {...props} />;
  };
  /** Settles either way: a failure shows where the page is drawn. */
  const prefetch = async () => {
    await request().catch(() => {});
  };
  return Object.assign(Branch, { prefetch });
};
