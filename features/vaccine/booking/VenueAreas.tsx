import { useState } from 'react';
import { View } from 'react-native';
import type { VenueInputArea } from '@/api/rails/vaccine';
import { useIsChanged, useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { FreeCommentInput } from '@/ui/answers/FreeCommentInput';
import { FieldLabel } from '@/ui/FieldLabel';
import { FormErrorText } from '@/ui/FormErrorText';
import { areaTexts } from './texts';

const isMissing = ({ is_publish, is_required, input_text }: VenueInputArea) =>
  is_publish && is_required && !input_text;

/** What a venue asks of those who book; `check` tells whether all is there, and marks what isn't. */
export function useVenueAreas(given: readonly VenueInputArea[]) {
  const [areas, setAreas] = useState([...given]);
  const [isChecked, setChecked] = useState(false);
  useUnsavedQuestion(useIsChanged(areas));
  const fill = (index: number, input_text: string) =>
    setAreas((now) => now.map((area, place) => (place === index ? { ...area, input_text } : area)));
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
  return areas.map((area, index) => {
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
          onChangeText={(text) => onChange(index, text)}
          style={{ marginBottom: 16 }}
        />
        {isMissing(area) && (isChecked || input_text === '') && (
          <FormErrorText>{texts.freeTextError}</FormErrorText>
        )}
      </View>
    );
  });
}
