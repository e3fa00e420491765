/*
 * Builds the GraphQL schema from the type definitions and the domains' resolvers, then wraps
 * resolvers of the finished schema. Root fields look up the caller's session first, so a refusal
 * comes before any work of a domain; `ssoSignin` is the exception. Mutations also run inside a
 * database transaction, and the ids of Node types become global ones.
 */
import { readFileSync } from 'node:fs';
import {
  type GraphQLFieldResolver,
  type GraphQLObjectType,
  type GraphQLSchema,
  isObjectType,
} from 'graphql';
import { createSchema } from 'graphql-yoga';
import type { Domain } from './domain.ts';
import { globalId } from './ids.ts';
import { once } from './once.ts';
import { readCallerId } from './session.ts';
import type { Context } from './world.ts';

type Resolve = GraphQLFieldResolver<unknown, Context>;

const fieldsOf = (type?: GraphQLObjectType | null) => Object.values(type?.getFields() ?? {});

export const schemaOf = (domains: Domain[]): GraphQLSchema => {
  const schema: GraphQLSchema = createSchema<Context>({
    typeDefs: readFileSync(new URL('../schema.graphql', import.meta.url), 'utf8'),
    resolvers: [
      ...domains.map(({ resolvers = {} }) => resolvers),
      { Locale: { EN: 'en', ES: 'es', DE: 'de', FR: 'fr', KO: 'ko', JA: 'ja', TW: 'tw' } },
    ],
  });

  for (const field of fieldsOf(schema.getQueryType())) {
    // The cast takes for granted that each query field has a resolver of its own.
    const resolve = field.resolve as Resolve;
    field.resolve = (source, args, context: Context, info) => {
      once(context, readCallerId);
      return resolve(source, args, context, info);
    };
  }

  for (const field of fieldsOf(schema.getMutationType())) {
    const resolve = field.resolve as Resolve;
    field.resolve = (source, args, context: Context, info) => {
      if (field.name !== 'ssoSignin') once(context, readCallerId);
      try {
        return context.database.transaction(() => resolve(source, args, context, info));
      } finally {
        // The mutation may have changed what `once` remembers, so the next field of the same
        // request reads anew, also after a failure.
        context.known.clear();
      }
    };
  }

  for (const type of Object.values(schema.getTypeMap())) {
    if (!isObjectType(type) || !type.getInterfaces().some(({ name }) => name === 'Node')) continue;
    const { id } = type.getFields();
    if (id) id.resolve = (record: { id: string | number }) => globalId(type.name, record.id);
  }

  return schema;
};
