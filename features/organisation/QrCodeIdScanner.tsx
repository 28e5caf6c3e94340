import { useState } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IMLocalized } from '@/i18n/IMLocalized';
import { DescriptionText } from '@/ui/DescriptionText';
import { GradientButton } from '@/ui/GradientButton';
import { QrCodeScanner } from '@/ui/QrCodeScanner';
import { TextInputField } from '@/ui/TextInputField';
import { primaryTheme } from '@/ui/theme';

interface Props {
  /** Gets the first code that the camera sees, and the next one only when the user asks for it. */
  onScanned: (text: string) => void;
  onInputText: (id: string) => void;
  isLoading?: boolean;
}

/** Takes a code by the camera, or the ID that stands beside it. */
export function QrCodeIdScanner({ onScanned, onInputText, isLoading }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [id, setId] = useState('');
  const register = () => onInputText(id);
  return (
    <KeyboardAvoidingView style={styles.page} behavior={Platform.OS === 'ios' ? 'padding' : 'height'}>
      <QrCodeScanner onScanned={onScanned} />
      <View style={[styles.sheet, { paddingBottom: bottom + 24 }]}>
        <DescriptionText>{IMLocalized('txt_pleaseEneterQR')}</DescriptionText>
        <TextInputField
          label="ID"
          autoCapitalize="none"
          autoCorrect={false}
          value={id}
          onChangeText={setId}
          onSubmitEditing={register}
        />
        <GradientButton size="xl" isLoading={isLoading} onPress={register}>
          {IMLocalized('txt_register')}
        </GradientButton>
      </View>
    </KeyboardAvoidingView>
  );
}

const corner = primaryTheme.cornerRadius.l;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  sheet: {
    padding: 24,
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
    backgroundColor: '#fff',
  },
});
