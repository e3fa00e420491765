/** Reads "$1,234.50", "1.234,50 €" and "2,900원" alike: one or two digits after the last mark are decimals. */
export const extractPriceToNumber = (price: string): number | undefined => {
  const number = /\d[\d.,\s]*/.exec(price)?.[0].trim();
  if (!number) return;
  const [, whole = number, decimals = ''] = /^(.*)[.,](\d{1,2})$/.exec(number) ?? [];
  return Number(`${whole.replace(/\D/g, '')}.${decimals}`);
};
