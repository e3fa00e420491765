import type { Language } from '../../domains/caller.ts';

/** `{nickname}` is the user who did it; other names in braces are fields of the message. */
export type Pushes = Record<string, Record<Language, { title: string; body: string }>>;

/** One line of the alarm list each, named as the API names its kinds. */
export type Histories = Record<string, Record<Language, string>>;

/** What the alarm list keeps by its id, as its name differs between languages. */
export type Names = Record<string, (id: string, language: Language) => string | undefined>;
