import { useRelayEnvironment } from 'react-relay';
import { explainChange } from '#/app/errors/explainChange';
import { fetchAsyncKinlogQuery } from '#/operations/kinlog/fetchAsyncKinlogQuery';

/** Gives what handles a failed change of an entry. */
export const useEntryFailure = () => {
  const environment = useRelayEnvironment();
  return (id: string, onGone?: () => void) =>
    explainChange(
      async () => Boolean((await fetchAsyncKinlogQuery(environment, { id })).kinlog),
      onGone,
    );
};
