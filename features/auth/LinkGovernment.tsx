import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useAuth } from '@/app/stores/auth';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { Divider } from '@/ui/Divider';
import { PressableRow } from '@/ui/PressableRow';
import { Screen } from '@/ui/Screen';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { linkGovernmentTexts } from './texts';
import { useCityLink } from './useCityLink';

/** The cities whose identities the account can be linked to. */
export function LinkGovernment() {
  const texts = useScreenTexts(linkGovernmentTexts, 'en');
  const { currentUser } = useAuth().state;
  // The list stays as it was when the screen opened.
  const [cities] = useState(currentUser?.sso_cities ?? []);
  const { link, isBusy } = useCityLink(texts.success);

  return (
    <Screen
      inlineHeader
      header={<TitleHeader back>{texts.title}</TitleHeader>}
      background="gray6"
      isBusy={isBusy}
    >
      <FlatList
        style={styles.card}
        data={cities}
        keyExtractor={({ sso_city_id }) => String(sso_city_id)}
        renderItem={({ item: { sso_city_id, sso_city_name, linked } }) => (
          <>
            <PressableRow disabled={linked} onPress={() => link(sso_city_id)}>
              <View style={styles.row}>
                <ThemedText weight="bold" color={linked ? 'gray4' : 'gray2'} style={styles.name}>
                  {sso_city_name}
                </ThemedText>
                <LinkBadge linked={linked}>{linked ? texts.linked : texts.notLinked}</LinkBadge>
              </View>
            </PressableRow>
            <Divider />
          </>
        )}
      />
    </Screen>
  );
}

function LinkBadge({ linked, children }: { linked: boolean; children: string }) {
  const color = linked ? 'green4' : 'gray3';
  return (
    <View style={[styles.badge, { borderColor: primaryTheme.color[color] }]}>
      <ThemedText size="s3" weight="bold" color={color}>
        {children}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 0,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: '#fff',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: primaryTheme.cornerRadius.s,
  },
});
