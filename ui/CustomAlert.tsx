import { useState } from 'react';
import { Pressable, StyleSheet, Text, View, type LayoutChangeEvent, type TextStyle } from 'react-native';
import { device } from '@/platform/device';
import { DialogWindow } from './DialogWindow';
import { FuriText } from './FuriText';
import type { ColorToken } from './theme';
import { Touchable } from './Touchable';

export interface AlertButton {
  text?: string;
  /** Called after the dialog has been closed */
  func?: () => void;
  styles?: Pick<
    TextStyle,
    'color' | 'fontFamily' | 'fontSize' | 'fontWeight' | 'textTransform' | 'backgroundColor'
  >;
}

/** The colours of one platform's look. */
interface AlertColors {
  container?: { backgroundColor?: string };
  title?: { color?: ColorToken };
  message?: { color?: ColorToken };
}

interface CardProps {
  /** Called with false to close the dialog */
  setModalVisible: (visible: boolean) => void;
  title?: string;
  message?: string;
  buttons?: AlertButton[];
  showFuri?: boolean;
  ios?: AlertColors;
  android?: AlertColors;
}

interface Props extends CardProps {
  modalVisible?: boolean;
}

/** The app's own alert, for texts with readings and buttons in a colour of their own. */
export const CustomAlert = ({ modalVisible = false, ...card }: Props) => (
  <DialogWindow
    transparent
    animationType="fade"
    aria-label={card.title || card.message}
    visible={modalVisible}
    onRequestClose={() => card.setModalVisible(false)}
  >
    <AlertCard {...card} />
  </DialogWindow>
);

/** The alert alone, for a window that is open already. */
export function AlertCard({
  setModalVisible,
  title,
  message,
  buttons = [],
  showFuri = false,
  ios,
  android,
}: CardProps) {
  const isIOS = device.os === 'ios';
  const [colors] = useState(isIOS ? ios : android);
  const look = isIOS ? iosStyles : androidStyles;
  const ButtonBox = isIOS ? IOSButtonBox : AndroidButtonBox;
  const close = () => setModalVisible(false);
  return (
    <View style={styles.screen}>
      <Pressable
        style={[StyleSheet.absoluteFill, look.backdrop]}
        accessible={false}
        aria-hidden
        tabIndex={-1}
        onPress={close}
      />
      <View style={[look.box, { backgroundColor: colors?.container?.backgroundColor ?? 'white' }]}>
        {!!title && (
          <View style={look.title}>
            <FuriText
              size="m2"
              weight="bold"
              furiSize={isIOS ? 's1' : 't2'}
              align="center"
              color={colors?.title?.color ?? 'gray2'}
              showFuri={showFuri}
            >
              {title}
            </FuriText>
          </View>
        )}
        {message ? (
          <View style={look.message}>
            <FuriText
              size={isIOS ? 's35' : 'm1'}
              furiSize={isIOS ? 's1' : 't1'}
              align="center"
              color={colors?.message?.color ?? 'gray2'}
              showFuri={showFuri}
            >
              {message}
            </FuriText>
          </View>
        ) : (
          isIOS && <View style={{ height: 12 }} />
        )}
        <ButtonBox
          buttons={buttons.length ? buttons : [{}]}
          onPress={({ func }) => {
            close();
            if (typeof func === 'function') func();
          }}
        />
      </View>
    </View>
  );
}

interface ButtonBoxProps {
  buttons: AlertButton[];
  onPress: (button: AlertButton) => void;
}

function IOSButtonBox({ buttons, onPress }: ButtonBoxProps) {
  const [isColumn, onLayout] = useColumn(buttons.length !== 2);
  return (
    <View style={[styles.iosButtons, !isColumn && styles.row]} onLayout={onLayout}>
      {buttons.map((button, index) => (
        <Touchable
          key={index}
          style={[
            styles.iosButton,
            !isColumn && styles.iosHalf,
            !isColumn && index === 0 && styles.iosDivided,
            { backgroundColor: button.styles?.backgroundColor },
          ]}
          onPress={() => onPress(button)}
        >
          <Text
            style={[
              styles.iosLabel,
              { fontWeight: index === buttons.length - 1 ? '700' : '400' },
              button.styles,
            ]}
          >
            {button.text || defaultLabel(index, buttons.length)}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

function AndroidButtonBox({ buttons, onPress }: ButtonBoxProps) {
  const [isColumn, onLayout] = useColumn(false);
  return (
    <View style={[styles.androidButtons, !isColumn && styles.row]} onLayout={onLayout}>
      {buttons.slice(0, 3).map((button, index) => (
        <View
          key={index}
          style={[
            styles.androidButton,
            !isColumn && index === 0 && styles.androidFirst,
            !isColumn && index === 0 && buttons.length > 2 && styles.atLeft,
          ]}
        >
          <Touchable
            style={{ padding: 10, backgroundColor: button.styles?.backgroundColor }}
            onPress={() => onPress(button)}
          >
            <Text style={[styles.androidLabel, button.styles]}>
              {button.text || defaultLabel(index, buttons.length)}
            </Text>
          </Touchable>
        </View>
      ))}
    </View>
  );
}

/** Buttons whose labels don't fit side by side go below each other. */
function useColumn(initially: boolean) {
  const [isColumn, setIsColumn] = useState(initially);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.height > 60) setIsColumn(true);
  };
  return [isColumn, onLayout] as const;
}

function defaultLabel(index: number, count: number) {
  const labels = ['ASK ME LATER', 'CANCEL', 'OK'];
  return labels.slice(-Math.min(count, 3))[index] ?? 'OK';
}

const hairline = 0.55;
const hairlineColor = '#dbdbdf';

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row' },
  iosButtons: { marginEnd: -hairline },
  iosButton: {
    minHeight: 44,
    justifyContent: 'center',
    borderTopWidth: hairline,
    borderTopColor: hairlineColor,
  },
  iosHalf: { flex: 1, minWidth: '50%' },
  iosDivided: { borderEndWidth: hairline, borderEndColor: hairlineColor },
  iosLabel: { color: '#4F4F4F', fontFamily: 'Ronoto', fontSize: 17, textAlign: 'center' },
  androidButtons: { marginBottom: 8, marginStart: 24 },
  androidButton: { marginEnd: 8, alignItems: 'flex-end', flexShrink: 1 },
  androidFirst: { flexGrow: 1 },
  atLeft: { alignItems: 'flex-start' },
  androidLabel: { color: '#4F4F4F', fontSize: 16, fontWeight: '500', textTransform: 'uppercase' },
});

const iosStyles = StyleSheet.create({
  backdrop: { backgroundColor: '#000000', opacity: 0.3 },
  box: { width: '100%', maxWidth: 280, borderRadius: 13, overflow: 'hidden' },
  title: { marginVertical: 8, paddingTop: 8, paddingHorizontal: 16 },
  message: { paddingHorizontal: 16, paddingBottom: 16 },
});

const androidStyles = StyleSheet.create({
  backdrop: { backgroundColor: '#232f34', opacity: 0.4 },
  box: { width: '100%', maxWidth: 320, margin: 48, borderRadius: 2, elevation: 24 },
  title: { marginTop: 22, marginHorizontal: 22, marginBottom: 16 },
  message: { marginHorizontal: 22, marginBottom: 16 },
});
