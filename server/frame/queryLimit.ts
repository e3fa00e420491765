import {
  type FieldNode,
  GraphQLError,
  Kind,
  type SelectionSetNode,
  type ValidationRule,
} from 'graphql';

/** The app's largest document asks for some 500 fields. */
const FIELD_LIMIT = 2000;
/** How often one selection may ask for the same field under other names. The app needs two. */
const NAME_LIMIT = 3;

/** A short request can ask for millions of fields, or for one list hundreds of times. */
export const queryLimit: ValidationRule = (context) => {
  let size = 0;

  /** Looks at selections as one, as the answer holds them, their fragments included. */
  const isTooMuch = (sets: SelectionSetNode[]): boolean => {
    const fields = new Map<string, FieldNode[]>();
    const names = new Map<string, Set<string>>();
    const fragments = new Set<string>();
    const collect = ({ selections }: SelectionSetNode) => {
      for (const selection of selections) {
        if (selection.kind === Kind.INLINE_FRAGMENT) collect(selection.selectionSet);
        else if (selection.kind === Kind.FRAGMENT_SPREAD) {
          const name = selection.name.value;
          const fragment = fragments.has(name) ? undefined : context.getFragment(name);
          fragments.add(name);
          if (fragment) collect(fragment.selectionSet);
        } else {
          size += 1;
          const field = selection.name.value;
          const name = selection.alias?.value ?? field;
          fields.set(name, [...(fields.get(name) ?? []), selection]);
          names.set(field, (names.get(field) ?? new Set()).add(name));
        }
      }
    };
    sets.forEach(collect);
    return (
      size > FIELD_LIMIT ||
      [...names.values()].some((given) => given.size > NAME_LIMIT) ||
      [...fields.values()].some((same) =>
        isTooMuch(same.flatMap(({ selectionSet }) => selectionSet ?? [])),
      )
    );
  };

  return {
    OperationDefinition({ selectionSet }) {
      if (isTooMuch([selectionSet])) {
        context.reportError(new GraphQLError('This request asks for too much at once.'));
      }
    },
  };
};
