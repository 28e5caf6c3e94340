import { openOutside } from '@/app/openPage';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { settings } from '@/settings';
import { LinkedText } from '@/ui/LinkedText';
import { primaryTheme } from '@/ui/theme';
import { SessionPage } from './SessionPage';
import { completedTexts } from './texts';

const { name, address, phone } = settings.onlineCare.pharmacy;

const link = { color: '#2F8CAE', textDecorationLine: 'underline' } as const;
const open = (target: string) => void openOutside(target);

/** The end of online care, with the pharmacy for the medicines. */
export function OnlineMedicalTreatmentCompleted() {
  const texts = useScreenTexts(completedTexts, 'en');
  const description = texts.txt_description
    .replace('{address}', () => address)
    .replace('{phone}', () => phone)
    .replace('{name}', () => name);
  return (
    <SessionPage
      title={texts.txt_title}
      titleColor="gray2"
      home={texts.txt_home}
      box={
        <LinkedText
          color="gray2"
          lineHeight={23.2}
          parts={[
            { pattern: phone, style: link, onPress: () => open(`tel:${phone}`) },
            {
              pattern: address,
              style: link,
              onPress: () => open(settings.mapSearch + encodeURIComponent(address)),
            },
            {
              pattern: texts.txt_store_state,
              style: { fontFamily: primaryTheme.fontWeight.bold },
            },
          ]}
        >
          {description}
        </LinkedText>
      }
    />
  );
}
