/** As it is meant: Japanese keyboards write wide letters and digits, and add a blank after a suggestion. */
export const plainText = (typed: string) =>
  typed
    .normalize('NFKC')
    .replace(/[٠-٩۰-۹०-९]/g, (digit) => String('٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९'.indexOf(digit) % 10))
    .trim();

/** The digits alone: people type and paste numbers with hyphens, blanks and full-width digits. */
export const digitsOf = (typed: string) => plainText(typed).replace(/\D/g, '');

/** A number with a point, which some keyboards write as a comma */
export const withPoint = (typed: string) => plainText(typed).replace(/[,،٫。、]/, '.');
