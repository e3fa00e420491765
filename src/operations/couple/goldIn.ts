import { commitLocalUpdate, type IEnvironment, type RecordSourceProxy } from 'relay-runtime';

const read = (store: RecordSourceProxy) => {
  const couple = store.getRoot().getLinkedRecord('couple');
  const buyer = couple?.getLinkedRecord('goldMembershipBuyer');
  return {
    deadline: couple?.getValue('premiumDeadline') as string | null | undefined,
    isFromPartner: buyer != null && buyer === couple?.getLinkedRecord('partner'),
  };
};

/** The couple's gold by the latest answer, which no screen may have drawn yet. */
export const goldIn = (environment: IEnvironment) => {
  let gold: Partial<ReturnType<typeof read>> = {};
  commitLocalUpdate(environment, (store) => {
    gold = read(store);
  });
  return gold;
};
