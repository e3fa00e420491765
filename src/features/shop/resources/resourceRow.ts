/** The cards bring the air between them in their pictures. */
export const resourceRow = { marginBottom: 6 } as const;
