/** The digits alone: people type and paste numbers with hyphens, blanks and full-width digits. */
export const digitsOf = (typed: string) => typed.normalize('NFKC').replace(/\D/g, '');
