import type { DiseaseItem, DiseaseLists } from '@/api/rails/diseases';

type CheckKind = NonNullable<DiseaseItem['diseases_types']>;

/** The languages of the stress check, in the order of their menu. The codes are the server's own. */
export const stressCheckLanguages = [
  {
    code: 'jp',
    label: 'JP',
    country: 'JP',
    names: {
      mini_stress_check: 'ミニストレスチェック（25項目）',
      stress_check: 'ストレスチェック（59項目）',
    },
  },
  {
    code: 'en',
    label: 'EN',
    country: 'GB',
    names: { mini_stress_check: 'Mini Stress Check (25 items)', stress_check: 'Stress Check (59 items)' },
  },
  {
    code: 'ch',
    label: 'CN',
    country: 'CN',
    names: { mini_stress_check: '小压力检查（25个项目）', stress_check: '压力检查（59件）' },
  },
  {
    code: 'id',
    label: 'ID',
    country: 'ID',
    names: {
      mini_stress_check: 'Pemeriksaan stres mini (25 item)',
      stress_check: 'Pemeriksaan stres (59 item)',
    },
  },
  {
    code: 'pt',
    label: 'PT',
    country: 'PT',
    names: {
      mini_stress_check: 'Verificação de mini-estresse (25 itens)',
      stress_check: 'Verificação de estresse (59 itens)',
    },
  },
] as const;

export type StressCheckLanguage = (typeof stressCheckLanguages)[number]['code'];

export function stressCheckName(kind: CheckKind, code: StressCheckLanguage): string {
  return stressCheckLanguages.find((language) => language.code === code)!.names[kind];
}

/** What `StressCheckSelect` offers: the short check, then the full one. */
export function buildStressCheckList({ stress_check, stress_check_57 }: DiseaseLists): DiseaseItem[] {
  const marked = (entries: DiseaseItem[] | undefined, kind: CheckKind) =>
    (entries ?? []).map((entry) => ({
      ...entry,
      diseases_types: kind,
      name: stressCheckName(kind, 'jp'),
    }));
  return [...marked(stress_check, 'mini_stress_check'), ...marked(stress_check_57, 'stress_check')];
}
