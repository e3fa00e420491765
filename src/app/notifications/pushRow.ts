import type { GraphQLTaggedNode, RecordSourceProxy } from 'relay-runtime';
import type { Params } from '#/app/routes/params';
import type { NavigatorName } from '#/app/routes/routeNames';
import type { FcmData } from './fcmDataType';

type Stack =
  | typeof NavigatorName.HOME_STACK
  | typeof NavigatorName.CALENDAR_STACK
  | typeof NavigatorName.QNA_STACK;
/** A page by the stack that it stands in. */
export type MessagePage = { [Name in Stack]: { stack: Name } & NonNullable<Params[Name]> }[Stack];

/** Something that the server is asked for. */
export type News = {
  query: GraphQLTaggedNode;
  variables?: object;
  /** Puts the answer where the store doesn't, such as into lists. */
  place?: (store: RecordSourceProxy) => void;
};

/** What a push message brings about. The balances that it names reach the store by themselves. */
export type PushRow<Data> = {
  /** Whether it stands in the alarm list, too. */
  isHistory?: true;
  /** What it changes in the store. Whatever it marks as old is loaded by the pages that show it, or by the next one. */
  change?: (store: RecordSourceProxy, data: Data) => void;
  /**
   * What the server is asked for besides, whether a page shows it or not. Imports its documents as the message comes:
   * every row is part of the app's start.
   */
  fetch?: (data: Data) => Promise<News[]>;
  /** Where its news can be seen. */
  page?: (data: Data) => MessagePage | undefined;
  /** What the snackbar says, if not the notification's own words. */
  text?: (data: Data, partner: string | undefined) => string | undefined;
  /** Anything else that happens as it arrives. */
  onArrival?: (data: Data, way: 'foreground' | 'background') => void;
};

type MessageType = FcmData['fcmUpdateEventType'];
export type AllPushes = {
  [Type in MessageType]: PushRow<Extract<FcmData, { fcmUpdateEventType: Type }>>;
};
export type Pushes = Partial<AllPushes>;
