import {
  type DocumentNode,
  GraphQLError,
  type GraphQLSchema,
  NoSchemaIntrospectionCustomRule,
  parse,
  specifiedRules,
  validate,
} from 'graphql';
import type { Plugin } from 'graphql-yoga';
import { asksTooMuch, DEPTH_LIMIT } from './queryLimit.ts';

/** In words and signs. The app's largest document has some 500. */
const LONGEST = 10_000;

/** The app has some 200 documents of up to 5,000 letters. With others, nobody can fill the memory. */
const KEPT = 300;
const LONGEST_KEPT = 8000;

const rules = [...specifiedRules, NoSchemaIntrospectionCustomRule];

const tooMuch = () => new GraphQLError('This request asks for too much at once.');

/** Nobody can read what is nested thousands deep. */
const isTooDeep = (text: string) => {
  let depth = 0;
  for (const [sign] of text.matchAll(/[{}[\]]/g)) {
    depth += sign === '{' || sign === '[' ? 1 : -1;
    if (depth > DEPTH_LIMIT) return true;
  }
  return false;
};

const read = (text: string) => {
  if (isTooDeep(text)) throw tooMuch();
  return parse(text, { noLocation: true, maxTokens: LONGEST });
};

/** The usual rules compare each field with each other one, so they come second. */
const errorsIn = (schema: GraphQLSchema, document: DocumentNode) =>
  asksTooMuch(schema, document) ? [tooMuch()] : validate(schema, document, rules);

/** Reads documents and checks them; the app's own but once. */
export const readDocuments = (): Plugin => {
  const valid = new Map<string, DocumentNode>();
  return {
    onParse({ setParseFn }) {
      setParseFn((text: string) => valid.get(text) ?? read(text));
    },
    onValidate({ params, context, setResult }) {
      const text = context.params.query ?? '';
      if (valid.get(text) === params.documentAST) return setResult([]);
      const errors = errorsIn(params.schema, params.documentAST);
      setResult(errors);
      if (errors.length || text.length > LONGEST_KEPT) return;
      valid.set(text, params.documentAST);
      const [oldest = ''] = valid.keys();
      if (valid.size > KEPT) valid.delete(oldest);
    },
  };
};
