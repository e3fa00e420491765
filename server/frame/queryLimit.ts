import {
  type DocumentNode,
  type FieldNode,
  type GraphQLNamedType,
  type GraphQLSchema,
  getNamedType,
  getNullableType,
  isInterfaceType,
  isListType,
  isObjectType,
  Kind,
  type SelectionSetNode,
} from 'graphql';

/** In fields and fragments, as the answer holds them. The app's largest document has some 500. */
const SIZE_LIMIT = 2000;
/** Of fields within fields. The app's documents go down to 9. */
export const DEPTH_LIMIT = 100;
/** How often one selection may ask for the same field under other names. The app needs two. */
const NAME_LIMIT = 3;
/** In fields of the answer, if its lists are as long as this. The app asks for 32,000. */
const WEIGHT_LIMIT = 50_000;
const LIST_LENGTH = 20;
/** These come whole, from one day to another: a month of those who write a lot. */
const LONG_LIST_LENGTH = 500;
const LONG_LISTS = ['CalendarConnection', 'KinlogConnection'];

type Selected = {
  set: SelectionSetNode;
  type?: GraphQLNamedType;
  /** How often it comes in the answer. */
  times: number;
};

const resultOf = (type: GraphQLNamedType | undefined, field: string) =>
  isObjectType(type) || isInterfaceType(type) ? type.getFields()[field]?.type : undefined;

const lengthIn = (type: GraphQLNamedType | undefined) =>
  LONG_LISTS.includes(type?.name ?? '') ? LONG_LIST_LENGTH : LIST_LENGTH;

/** A short request can ask for millions of fields: by fragments, by many names, or by a list that holds itself. */
export const asksTooMuch = (schema: GraphQLSchema, { definitions }: DocumentNode) => {
  const fragments = new Map(
    definitions
      .filter((definition) => definition.kind === Kind.FRAGMENT_DEFINITION)
      .map((fragment) => [fragment.name.value, fragment]),
  );
  let size = 0;
  let weight = 0;

  /** Looks at selections as one, as the answer holds them, their fragments included. */
  const isTooMuch = (selected: Selected[], depth = 1): boolean => {
    if (depth > DEPTH_LIMIT) return true;
    const inner = new Map<string, Selected[]>();
    const names = new Map<string, Set<string>>();
    const spread = new Set<string>();

    const isFieldTooMuch = (field: FieldNode, { type, times }: Selected) => {
      const { name, alias, selectionSet: set } = field;
      const given = names.get(name.value) ?? new Set();
      const ownName = alias?.value ?? name.value;
      names.set(name.value, given.add(ownName));
      weight += times;
      if (set) {
        const result = resultOf(type, name.value);
        const length = isListType(getNullableType(result)) ? lengthIn(type) : 1;
        const same = inner.get(ownName) ?? [];
        same.push({ set, type: getNamedType(result), times: times * length });
        inner.set(ownName, same);
      }
      return given.size > NAME_LIMIT || weight > WEIGHT_LIMIT;
    };

    // Grows by the fragments that it holds.
    const open = [...selected];
    for (const current of open) {
      for (const selection of current.set.selections) {
        size += 1;
        if (size > SIZE_LIMIT) return true;
        if (selection.kind === Kind.FIELD) {
          if (isFieldTooMuch(selection, current)) return true;
        } else if (selection.kind === Kind.INLINE_FRAGMENT) {
          const condition = selection.typeCondition?.name.value;
          const type = condition ? schema.getType(condition) : current.type;
          open.push({ ...current, set: selection.selectionSet, type });
        } else if (!spread.has(selection.name.value)) {
          spread.add(selection.name.value);
          const fragment = fragments.get(selection.name.value);
          if (!fragment) continue;
          const type = schema.getType(fragment.typeCondition.name.value);
          open.push({ ...current, set: fragment.selectionSet, type });
        }
      }
    }
    return [...inner.values()].some((same) => isTooMuch(same, depth + 1));
  };

  return definitions.some((definition) => {
    if (definition.kind !== Kind.OPERATION_DEFINITION) return false;
    const type = schema.getRootType(definition.operation) ?? undefined;
    return isTooMuch([{ set: definition.selectionSet, type, times: 1 }]);
  });
};
