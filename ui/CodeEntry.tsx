import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { plainText } from '@/app/helpers/typed';
import { DescriptionText } from './DescriptionText';
import { GradientButton } from './GradientButton';
import { heading } from './heading';
import { QrCodeScanner, type ScannerProps } from './QrCodeScanner';
import { TextInputField } from './TextInputField';
import { primaryTheme } from './theme';

interface Props extends ScannerProps {
  texts: { description: string; label: string; register: string };
  onInputText: (text: string) => void;
  /** Nothing can be sent before something is typed. */
  needsText?: boolean;
  /** False while another screen is in front: the camera rests, and reads anew afterwards. */
  hasCamera?: boolean;
  isLoading?: boolean;
}

/** Takes a code by the camera, or by typing what stands beside it. */
export function CodeEntry({
  texts,
  onInputText,
  needsText = false,
  hasCamera = true,
  isLoading = false,
  ...scanner
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const [text, setText] = useState('');
  const disabled = isLoading || (needsText && !text.trim());
  const register = () => onInputText(plainText(text));
  return (
    <KeyboardAvoidingView style={styles.page} behavior="padding">
      <View style={styles.camera}>{hasCamera && <QrCodeScanner hasOwnField {...scanner} />}</View>
      <View style={[styles.panel, { paddingBottom: bottom + 24 }]}>
        <View {...heading(texts.description)}>
          <DescriptionText>{texts.description}</DescriptionText>
        </View>
        <TextInputField
          label={texts.label}
          autoCapitalize="none"
          autoCorrect={false}
          value={text}
          onChangeText={setText}
          onSubmitEditing={disabled ? undefined : register}
        />
        <GradientButton
          size="xl"
          color={needsText && disabled && !isLoading ? 'disabled' : 'primary'}
          disabled={disabled}
          isLoading={isLoading}
          onPress={register}
        >
          {texts.register}
        </GradientButton>
      </View>
    </KeyboardAvoidingView>
  );
}

const corner = primaryTheme.cornerRadius.l;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  camera: { flex: 1 },
  panel: {
    padding: 24,
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
    backgroundColor: '#fff',
  },
});
