import { StyleSheet, TextInput, View } from 'react-native';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { wholeLetters } from './TextInputField';
import { primaryTheme } from './theme';

interface Props {
  placeholder?: string;
  onChangeText?: (text: string) => void;
}

export function SearchInput({ placeholder, onChangeText }: Props) {
  return (
    <View>
      <TextInput
        accessibilityLabel={placeholder}
        inputMode="search"
        placeholder={placeholder}
        placeholderTextColor="#bdbdbd"
        onChangeText={onChangeText}
        style={styles.input}
      />
      <View style={styles.icon}>
        <SearchIcon size={20} color="#bdbdbd" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  input: {
    backgroundColor: '#f2f2f2',
    borderRadius: 26,
    fontFamily: primaryTheme.fontWeight.normal,
    fontSize: 16,
    lineHeight: 20,
    outlineColor: primaryTheme.color.primary,
    textAlignVertical: 'center',
    paddingVertical: 14,
    paddingHorizontal: 42,
    ...wholeLetters,
  },
  icon: { position: 'absolute', top: 14, start: 14, pointerEvents: 'none' },
});
