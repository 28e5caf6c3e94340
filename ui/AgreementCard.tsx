import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { WebPage, type WebPageProps } from '@/platform/WebPage';
import { ConsentCheckBox } from './ConsentCheckBox';
import { GradientButton, type ButtonColor } from './GradientButton';
import { SizeBox } from './SizeBox';
import { ThemedText } from './ThemedText';

export interface AgreementProps {
  isOpen?: boolean;
  /** The document to agree to */
  source?: WebPageProps['source'];
  acceptText?: string;
  /** No cancel link when left out */
  cancelText?: string;
  isLoading?: boolean;
  /** Colour of the accept button once it may be pressed */
  acceptButtonColor?: ButtonColor;
  onClickAccept?: () => void;
  onClickCancel?: () => void;
}

interface Props extends AgreementProps {
  height: number;
  /** Must be ticked in this order before accepting. */
  consents: readonly (string | undefined)[];
  lightCheckBoxes?: boolean;
  /** Space between the accept button and the cancel link, px */
  cancelGap: number;
}

/** A document on a card, with what it takes to agree to it. The ticks outlast closing. */
export function AgreementCard({
  isOpen = false,
  source,
  acceptText,
  cancelText,
  isLoading = false,
  acceptButtonColor = 'primary',
  onClickAccept,
  onClickCancel,
  height,
  consents,
  lightCheckBoxes,
  cancelGap,
}: Props) {
  // Each box waits for the one before it, so their number tells which ones are ticked.
  const [ticked, setTicked] = useState(0);
  if (!isOpen) return null;

  const texts = consents.filter((text) => text !== undefined && text !== '') as string[];
  const isAgreed = ticked >= texts.length;
  return (
    <View style={[styles.card, { height }]} accessibilityViewIsModal>
      <View style={styles.page}>{source && <WebPage source={source} />}</View>
      <ScrollView persistentScrollbar style={styles.consents}>
        {texts.map((text, index) => (
          <ConsentCheckBox
            key={index}
            checked={ticked > index}
            disabled={ticked < index}
            light={lightCheckBoxes}
            onPress={() => setTicked(ticked > index ? index : index + 1)}
          >
            {text}
          </ConsentCheckBox>
        ))}
      </ScrollView>
      <GradientButton
        size="l"
        color={isAgreed ? acceptButtonColor : 'brown'}
        disabled={!isAgreed}
        isLoading={isLoading}
        onPress={() => onClickAccept?.()}
      >
        {acceptText}
      </GradientButton>
      {cancelText ? (
        <ThemedText
          align="center"
          underline
          weight="bold"
          color="gray4"
          size="m1"
          accessibilityRole="button"
          disabled={isLoading}
          onPress={isLoading ? undefined : () => onClickCancel?.()}
          style={{ paddingTop: cancelGap, paddingBottom: 10 }}
        >
          {cancelText}
        </ThemedText>
      ) : (
        <SizeBox height={10} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 16,
    backgroundColor: '#fff',
    borderRadius: 12,
    boxShadow: '0 4px 4px rgba(0, 0, 0, 0.4)',
    zIndex: 999,
  },
  // Large letters leave room for the document: what is agreed to can be read.
  page: { flex: 1, minHeight: '30%' },
  consents: { flexGrow: 0, flexShrink: 1 },
});
