import { useState } from 'react';
import { View } from 'react-native';
import type { VenueInputArea } from '@/api/rails/vaccine';
import { useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { FreeCommentInput } from '@/ui/answers/FreeCommentInput';
import { FieldLabel } from '@/ui/FieldLabel';
import { FormErrorText } from '@/ui/FormErrorText';
import { areaTexts } from './texts';

const isMissing = ({ is_publish, is_required, input_text }: VenueInputArea) =>
  is_publish && is_required && !input_text;

/**
 * What a venue asks of those who book; `check` tells whether all is there, and marks what isn't. Kept is only what was
 * typed here: another phone may change the rest meanwhile.
 */
export function useVenueAreas(given: readonly VenueInputArea[]) {
  const [typed, setTyped] = useState<Record<number, string>>({});
  const [isChecked, setChecked] = useState(false);
  const areas = given.map((area) => ({ ...area, input_text: typed[area.id] ?? area.input_text }));
  useUnsavedQuestion(given.some(({ id, input_text = '' }) => (typed[id] ?? input_text) !== input_text));
  const fill = (id: number, input_text: string) => setTyped((now) => ({ ...now, [id]: input_text }));
  const check = () => {
    setChecked(true);
    return !areas.some(isMissing);
  };
  return { areas, check, fields: { areas, isChecked, onChange: fill } };
}

type Props = ReturnType<typeof useVenueAreas>['fields'];

/** The fields; one that has been emptied says so at once. */
export function VenueAreas({ areas, isChecked, onChange }: Props) {
  const texts = useScreenTexts(areaTexts);
  return areas.map((area) => {
    if (!area.is_publish) return null;
    const { id, title, is_required, input_text } = area;
    return (
      <View key={id}>
        <FieldLabel color="gray2" showRedRequirement={is_required}>
          {title}
        </FieldLabel>
        <FreeCommentInput
          label={title}
          disableLabel
          placeholder={is_required ? texts.inputRequired : texts.optionalInput}
          value={input_text ?? ''}
          maxLength={200}
          onChangeText={(text) => onChange(id, text)}
          style={{ marginBottom: 16 }}
        />
        {isMissing(area) && (isChecked || input_text === '') && (
          <FormErrorText>{texts.freeTextError}</FormErrorText>
        )}
      </View>
    );
  });
}
