import { commitLocalUpdate, createOperationDescriptor, getRequest } from 'relay-runtime';
import { createMockEnvironment, MockPayloadGenerator } from 'relay-test-utils';
import { kinlogQuery } from '#/operations/kinlog/Kinlog';
import { pushes } from './pushes';

const message = (title: string, startAt: string) => ({
  coupleId: 'us',
  extra: JSON.stringify({
    id: 'trip',
    objectId: '',
    createdAt: startAt,
    updatedAt: startAt,
    startAt,
    isRepresented: false,
    isWithUs: true,
    coupleObjectId: '',
    writerObjectId: '',
    sealObjectId: '',
    title,
  }),
});

test('an open editor knows the new day and words of an entry before the whole entry comes', () => {
  const environment = createMockEnvironment();
  const operation = createOperationDescriptor(getRequest(kinlogQuery), { input: { id: 'trip' } });
  const trip = { id: 'trip', subset: { __typename: 'KinlogDiaryNode' } };
  const { data } = MockPayloadGenerator.generate(operation, { KinlogNode: () => trip });
  environment.commitPayload(operation, data ?? {});

  commitLocalUpdate(environment, (store) => {
    pushes.DELETE_KINLOG_DIARY.change(store, {
      fcmUpdateEventType: 'DELETE_KINLOG_DIARY',
      ...message('The sea', '2030-05-01T00:00:00.000Z'),
    });
    pushes.UPDATE_KINLOG_DIARY.change(store, {
      fcmUpdateEventType: 'UPDATE_KINLOG_DIARY',
      ...message('The lake', '2030-05-02T00:00:00.000Z'),
    });
  });
  expect(environment.lookup(operation.fragment).data).toMatchObject({
    kinlog: { plainDateString: '20300502', subset: { title: 'The lake' } },
  });
});
