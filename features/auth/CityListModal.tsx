import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { DialogWindow } from '@/ui/DialogWindow';
import { Divider } from '@/ui/Divider';
import { GradientCloseIcon } from '@/ui/icons/GradientCloseIcon';
import { RoundIconButton } from '@/ui/RoundIconButton';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

export interface CityItem {
  id: number;
  title: string;
}

interface Props {
  data: CityItem[];
  visible: boolean;
  setModalVisible: (visible: boolean) => void;
  onPress: (city: CityItem) => void;
}

/** The municipalities whose identities the app knows. */
export function CityListModal({ data, visible, setModalVisible, onPress }: Props) {
  const close = () => setModalVisible(false);
  return (
    <DialogWindow
      transparent
      // Fading out, it would keep the focus where the sign-in opens another page at once.
      animationType="none"
      visible={visible}
      onRequestClose={close}
      aria-label={IMLocalized('txt_login_ssoid')}
    >
      <View style={styles.dimmed}>
        <View style={styles.card}>
          <ScrollView>
            {data.map((city, index) => (
              <Fragment key={`${city.id} ${index}`}>
                {index > 0 && <Divider />}
                <Touchable
                  style={styles.row}
                  onPress={() => {
                    close();
                    onPress(city);
                  }}
                >
                  <ThemedText size="m1" weight="bold">
                    {city.title}
                  </ThemedText>
                </Touchable>
              </Fragment>
            ))}
          </ScrollView>
        </View>
        <View style={styles.close}>
          <RoundIconButton label={IMLocalized('txt_close')} onPress={close}>
            <GradientCloseIcon />
          </RoundIconButton>
        </View>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  dimmed: { flex: 1, justifyContent: 'center', padding: 32, backgroundColor: 'rgba(0, 0, 0, 0.33)' },
  card: {
    width: '100%',
    maxWidth: 480,
    maxHeight: 300,
    alignSelf: 'center',
    paddingHorizontal: 16,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: '#fff',
  },
  row: { minHeight: 52, justifyContent: 'center', paddingVertical: 12 },
  close: { position: 'absolute', top: 24, end: 16 },
});
