import { useDeferredValue, useMemo, useState } from 'react';
import { FlatList, Image, StyleSheet, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IMLocalized } from '@/i18n/IMLocalized';
import { countryOfCode, searchCountries, type Country } from './countries';
import { DialogWindow } from './DialogWindow';
import { Flag } from './Flag';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';
const backArrow = require('@/src/assets/images/auth/country_back_arrow.png');
const searchIcon = require('@/src/assets/images/auth/country_search_icon.png');
const dropDown = require('@/src/assets/images/auth/countryCodeDropDown.png');

interface Props {
  /** Digits without "+" */
  defaultCode: string;
  onPick: (callingCode: string) => void;
}

/** Shows a country's flag and calling code; a tap opens the list of all countries. */
export function CallingCodePicker({ defaultCode, onPick }: Props) {
  const [picked, setPicked] = useState<Pick<Country, 'callingCode'> & Partial<Country>>(
    () => countryOfCode(defaultCode) ?? { callingCode: defaultCode },
  );
  const [isOpen, setIsOpen] = useState(false);
  const language = listLanguage();
  return (
    <>
      <Touchable
        style={styles.trigger}
        accessibilityLabel={`+${picked.callingCode} ${picked.name?.[language] ?? ''}`.trim()}
        onPress={() => setIsOpen(true)}
      >
        {picked.iso && <Flag iso={picked.iso} />}
        <ThemedText color="gray2">+{picked.callingCode}</ThemedText>
        <Image source={dropDown} style={styles.dropDown} />
      </Touchable>
      <DialogWindow
        visible={isOpen}
        animationType="slide"
        aria-label="Country Picker"
        onRequestClose={() => setIsOpen(false)}
      >
        <CountryList
          language={language}
          onClose={() => setIsOpen(false)}
          onPick={(country) => {
            setIsOpen(false);
            setPicked(country);
            onPick(country.callingCode);
          }}
        />
      </DialogWindow>
    </>
  );
}

const listLanguage = () => (IMLocalized('txt_language') === 'ja' ? 'ja' : 'en');

interface ListProps {
  language: 'ja' | 'en';
  onClose: () => void;
  onPick: (country: Country) => void;
}

function CountryList({ language, onClose, onPick }: ListProps) {
  const insets = useSafeAreaInsets();
  const [isSearching, setIsSearching] = useState(false);
  const [query, setQuery] = useState('');
  const searched = useDeferredValue(query);
  // All rows together are slow to draw: neither a typed letter nor the opened search waits for them.
  const list = useMemo(
    () => (
      <FlatList
        data={searchCountries(searched, language)}
        keyExtractor={({ iso, callingCode }) => iso + callingCode}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <Touchable style={styles.country} onPress={() => onPick(item)}>
            <Flag iso={item.iso} />
            <ThemedText style={styles.name}>{item.name[language]}</ThemedText>
            <ThemedText color="gray2">+{item.callingCode}</ThemedText>
          </Touchable>
        )}
      />
    ),
    [searched, language, onPick],
  );
  return (
    <View style={[styles.list, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <View style={styles.header}>
        <Touchable
          style={styles.headerButton}
          accessibilityLabel={language === 'ja' ? '戻る' : 'Back'}
          onPress={onClose}
        >
          <Image source={backArrow} style={styles.headerIcon} />
        </Touchable>
        {isSearching ? (
          <TextInput
            style={styles.search}
            autoFocus
            autoCorrect={false}
            placeholder="Search"
            accessibilityLabel="Search"
            placeholderTextColor={primaryTheme.color.gray3}
            onChangeText={setQuery}
          />
        ) : (
          <ThemedText style={styles.title} weight="bold" size="m3" accessibilityRole="header">
            Country Picker
          </ThemedText>
        )}
        <Touchable
          style={styles.headerButton}
          accessibilityLabel="Search"
          aria-expanded={isSearching}
          onPress={() => {
            setIsSearching(!isSearching);
            setQuery('');
          }}
        >
          <Image source={searchIcon} style={styles.headerIcon} />
        </Touchable>
      </View>
      {list}
    </View>
  );
}

const styles = StyleSheet.create({
  trigger: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  dropDown: { width: 10, height: 6 },
  list: { flex: 1, backgroundColor: primaryTheme.color.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: primaryTheme.color.gray6,
  },
  headerButton: { padding: 16 },
  headerIcon: { width: 24, height: 24 },
  title: { flex: 1, textAlign: 'center' },
  search: {
    flex: 1,
    minWidth: 0,
    height: 42,
    paddingHorizontal: 14,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
    color: primaryTheme.color.gray2,
    outlineColor: primaryTheme.color.primary,
    fontSize: primaryTheme.fontSize.m2,
  },
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  name: { flex: 1 },
});
