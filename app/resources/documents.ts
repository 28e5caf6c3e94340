import { useNeeded } from '@/app/useNeeded';
import { appres } from './appres';

const documents = {
  privacy: 'docs/privacy.html',
  terms: 'docs/patient-terms.html',
  termsForVelto: 'docs/patient-terms-for-velto.html',
  mental_terms: 'docs/mental-health-agreement.html',
  commercial: 'docs/commercial.html',
  fundsSettlement: 'docs/funds-settlement.html',
  vaccine: 'docs/vaccine-terms.html',
  vaccinationConfirmation: 'docs/vaccine-terms.html',
  superCity: 'docs/patient-terms.html',
};

export type DocumentPageType = keyof typeof documents;

/** For screens that draw synchronously: nothing at first, then a call of `redraw` once the document was loaded. */
export const get_content_html = (pageType: DocumentPageType, redraw?: () => void) =>
  appres.r_get_text(documents[pageType], redraw);

/** A document as HTML; while it is being loaded, a page that says so. */
export function useDocument(pageType: DocumentPageType): string {
  const { value } = useNeeded(pageType, [], async () => {
    const html = await appres.load_text(documents[pageType]);
    if (html === undefined) throw new Error(`The document ${pageType} is not there yet`);
    return html;
  });
  return value ?? appres.loading_html;
}
