import {
  type FragmentDefinitionNode,
  GraphQLError,
  Kind,
  type SelectionSetNode,
  type ValidationRule,
} from 'graphql';

/** The app's largest document asks for some 500 fields. */
const FIELD_LIMIT = 2000;

/** A few short fragments that hold each other can ask for millions of fields. */
export const queryLimit: ValidationRule = (context) => {
  const sizes = new Map<FragmentDefinitionNode, number>();
  const sizeOf = (set?: SelectionSetNode): number =>
    (set?.selections ?? []).reduce((sum, selection) => {
      if (selection.kind !== Kind.FRAGMENT_SPREAD) return sum + 1 + sizeOf(selection.selectionSet);
      const fragment = context.getFragment(selection.name.value);
      if (!fragment) return sum;
      if (!sizes.has(fragment)) {
        sizes.set(fragment, 0);
        sizes.set(fragment, sizeOf(fragment.selectionSet));
      }
      return sum + (sizes.get(fragment) ?? 0);
    }, 0);
  return {
    OperationDefinition({ selectionSet }) {
      if (sizeOf(selectionSet) > FIELD_LIMIT) {
        context.reportError(new GraphQLError('This request asks for too much at once.'));
      }
    },
  };
};
