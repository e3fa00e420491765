/** On phones the list's own rows do: screen readers go by what they see. */
export const OrderedRow = undefined;
