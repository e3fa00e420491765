/** Shared with the rows that pulse until the list is there. */
export const ITEM_ROW = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 14,
  minHeight: 72,
  marginHorizontal: 20,
  paddingVertical: 6,
} as const;
export const ITEM_LIST = { paddingTop: 6, paddingBottom: 40 } as const;
