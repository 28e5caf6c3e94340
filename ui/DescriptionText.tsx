import { View } from 'react-native';
import { FuriText } from './FuriText';
import { parseText } from './parseText';
import { ThemedText } from './ThemedText';

interface Props {
  /** Passages between "**" marks are highlighted. */
  children: string;
  isShowFuri?: boolean;
}

export function DescriptionText({ children, isShowFuri = false }: Props) {
  const passages = parseText(children);
  return (
    <View style={{ marginBottom: 22 }}>
      {isShowFuri ? (
        passages.map(({ text, bold }, index) => (
          <FuriText key={index} text={text} color={bold ? 'primary' : 'gray2'} size="m1" />
        ))
      ) : (
        <ThemedText size="m1" color="gray2">
          {passages.map(({ text, bold }, index) => (
            <ThemedText key={index} size="m1" color={bold ? 'primary' : 'gray2'}>
              {text}
            </ThemedText>
          ))}
        </ThemedText>
      )}
    </View>
  );
}
