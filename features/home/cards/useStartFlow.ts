import type { DiseaseItem } from '@/api/rails/diseases';
import type { EventKey } from '@/app/attributionEvents';
import { openRoute, openTarget } from '@/app/navigation';
import { openPage } from '@/app/openPage';
import type { RouteTarget } from '@/app/routes';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { settings } from '@/settings';

export interface Flow {
  /** A route, or the address of a web page */
  goTo: RouteTarget | `https://${string}`;
  title: string;
  /** The conditions that the flow offers */
  diseaseList?: DiseaseItem[];
}

const pictures = `${settings.documentStorage}/diseases/avatars/000/000`;
const temperaturePicture = `${pictures}/309/original/temperature_new.png`;
const checkPicture = `${pictures}/304/original/Group_23_3x.png`;
export const homeCarePicture = `${pictures}/312/original/${encodeURIComponent('自宅療養者用相談アイコン.png')}`;

/** The reports know the cards by these titles, whatever the others are called in the user's language. */
const known: Record<string, { event: EventKey; disease_pic?: string } | undefined> = {
  体温チェック: { event: '_TemperatureCheckHomeCardClick', disease_pic: temperaturePicture },
  自宅療養者向け健康観察: { event: '_HealthConditionCheckHomeCardClick', disease_pic: '' },
  企業ストレスチェック: { event: '_CorporateStressCheckClick', disease_pic: checkPicture },
  ミニストレスチェック: { event: '_MiniStressCheckClick', disease_pic: checkPicture },
  'Digital vaccine record': { event: '_DigitalVaccineHomeCardClick' },
};

/** What a tap on a card does: opens its flow, which knows what its questions are about. */
export function useStartFlow({ goTo, title, diseaseList }: Flow) {
  const reportOwner = useOwnerEvent();
  return () => {
    if (typeof goTo === 'string') return void openPage(goTo);
    const { event, disease_pic } = known[title] ?? {};
    if (event) reportOwner(event);
    if (goTo.screen !== 'Consultation') return openTarget(goTo);
    openRoute('Consultation', {
      parentDiseaseId: 0,
      disease_pic,
      diseaseName: title,
      diseaseList,
      ...goTo.params,
    });
  };
}
