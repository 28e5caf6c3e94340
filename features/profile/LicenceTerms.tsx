import { StyleSheet, View } from 'react-native';
import { openPage } from '@/app/openPage';
import { IMLocalized } from '@/i18n/IMLocalized';
import { Divider } from '@/ui/Divider';
import { PageList } from '@/ui/PageList';
import { Screen } from '@/ui/Screen';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import licences from './licences.json';

interface Licence {
  licenses: string;
  repository?: string;
  publisher?: string;
  url?: string;
}

const components = Object.entries<Licence>(licences);

/** The open-source components that the app is built from. */
export function LicenceTerms() {
  return (
    <Screen header={<TitleHeader back>{IMLocalized('txt_copyrightNotice')}</TitleHeader>}>
      <PageList
        data={components}
        keyExtractor={([name]) => name}
        renderItem={({ item: [name, { licenses, repository, publisher, url }] }) => (
          <View style={styles.component}>
            <ThemedText weight="bold">{name}</ThemedText>
            {repository && <Link label="リポジトリ：" address={repository} />}
            {url && <Link label="URL：" address={url} />}
            <View style={styles.foot}>
              <View style={styles.badge}>
                <ThemedText size="s3" color="white">
                  {licenses}
                </ThemedText>
              </View>
              {publisher && (
                <ThemedText size="s3" color="gray3" align="right" style={styles.publisher}>
                  published by {publisher}
                </ThemedText>
              )}
            </View>
            <Divider />
          </View>
        )}
      />
    </Screen>
  );
}

function Link({ label, address }: { label: string; address: string }) {
  return (
    <ThemedText size="m1">
      {label}
      <ThemedText
        size="m1"
        color="primary"
        underline
        accessibilityRole="link"
        onPress={() => void openPage(address)}
      >
        {address}
      </ThemedText>
    </ThemedText>
  );
}

const styles = StyleSheet.create({
  component: { gap: 8, paddingTop: 12, paddingHorizontal: 16 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  badge: {
    flexShrink: 1,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: primaryTheme.cornerRadius.s,
    backgroundColor: primaryTheme.color.gray10,
  },
  publisher: { flex: 1 },
});
