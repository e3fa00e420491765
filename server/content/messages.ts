import type { Language } from '../domains/membership.ts';

type Push = { title: string; body: string };
const same = <T>(text: T) =>
  ({ en: text, ko: text, ja: text, tw: text, es: text, de: text, fr: text }) as Record<Language, T>;
export type PushEvent =
  | 'CONNECT_COUPLE'
  | 'UPDATE_COUPLE'
  | 'NAMING_PET'
  | 'CHANGE_PET_NAME'
  | 'CREATE_NEXT_QNA'
  | 'SAVE_QNA_ANSWER'
  | 'EDIT_QNA_ANSWER'
  | 'FORK_QNA_ANSWER'
  | 'CREATE_QNA_COMMENT'
  | 'PAIRLO_TIME'
  | 'INIT_PAIRLO_TIME';
export type HistoryEvent =
  | 'ConnectCoupleHistorySubset'
  | 'InitPairloTimeSubset'
  | 'EvolvePetHistorySubset'
  | 'CreateNextQnaHistorySubset'
  | 'SaveQnaAnswerHistorySubset'
  | 'CreateQnaCommentHistorySubset'
  | 'NamingPetHistorySubset'
  | 'ChangePetNameHistorySubset';
export const pushes = new Proxy(
  {},
  { get: (_, event) => same({ title: 'Pairlo', body: `{nickname}: ${String(event)}` }) },
) as Record<PushEvent, Record<Language, Push>>;
export const histories = new Proxy({}, { get: (_, event) => same(String(event)) }) as Record<
  HistoryEvent,
  Record<Language, string>
>;
