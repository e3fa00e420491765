/** Blanks, and letters without a width, are nothing that a partner could read. */
export const hasVisibleLetter = (text: string) =>
  /[^\p{C}\p{Z}\p{Default_Ignorable_Code_Point}\u2800]/u.test(text);
