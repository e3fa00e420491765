import { type ComponentType, use } from 'react';

/** A failed load is thrown to the error screen first; a later request tries anew. */
const KEEP_FAILURE_MS = 1_000;

/**
 * A page or navigator in a chunk of its own. Once `prefetch` has brought it, it draws at once;
 * `React.lazy` would show the fallback first, and a fallback stays for 300 ms.
 */
export const branch = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  let loading: Promise<ComponentType<Props>> | undefined;

  const request = () => {
    if (loading) return loading;
    const started = load();
    started.then(
      // React looks for these first, and then has no need to wait.
      (value) => Object.assign(started, { status: 'fulfilled', value }),
      () =>
        setTimeout(() => {
          loading = undefined;
        }, KEEP_FAILURE_MS),
    );
    loading = started;
    return started;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: branches are made once, as modules load.
  const Branch = (props: Props) => {
    const Page = use(request());
    return <Page {...props} />;
  };
  /** Settles either way: a failure shows where the page is drawn. */
  const prefetch = async () => {
    await request().catch(() => {});
  };
  return Object.assign(Branch, { prefetch });
};
