import { View } from 'react-native';
import { FuriText } from './FuriText';
import { parseText } from './parseText';

interface Props {
  /** Passages between "**" marks are highlighted. */
  children: string;
  isShowFuri?: boolean;
}

export function DescriptionText({ children, isShowFuri = false }: Props) {
  return (
    <View style={{ marginBottom: 22 }}>
      {parseText(children).map(({ text, bold }, index) => (
        <FuriText
          key={index}
          text={text}
          color={bold ? 'primary' : 'gray2'}
          size="m1"
          showFuri={isShowFuri}
        />
      ))}
    </View>
  );
}
