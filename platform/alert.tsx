import { useSyncExternalStore } from 'react';
import { Alert, Modal, Platform, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

export type AlertButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;

const waiting: (() => void)[] = [];

/**
 * One at a time: the next one waits for the answer. Only iOS shows its own: Android's drops the fourth button, goes with
 * the window when that is made anew, and takes the second touch of people who tremble for an answer.
 */
export const showAlert: ShowAlert = (title, message, buttons = [{ text: 'OK' }]) => {
  const closed = (onPress?: () => void) => () => {
    // While this alert is still the first in the queue: one that the answer raises waits behind it.
    onPress?.();
    waiting.shift();
    waiting[0]?.();
  };
  const answers = buttons.map((button) => ({ ...button, onPress: closed(button.onPress) }));
  waiting.push(() =>
    Platform.OS === 'android' ? draw({ title, message, answers }) : Alert.alert(title, message, answers),
  );
  if (waiting.length === 1) waiting[0]?.();
};

type DrawnAlert = { title: string; message?: string; answers: AlertButton[] };

let drawn: DrawnAlert | undefined;
let shown = 0;
let redraw = () => {};

function draw(alert?: DrawnAlert) {
  drawn = alert;
  shown += 1;
  redraw();
}

function subscribe(listener: () => void) {
  redraw = listener;
  return () => {
    redraw = () => {};
  };
}

/** Draws the alerts in a browser and on Android. */
export function AlertHost() {
  const alert = useSyncExternalStore(subscribe, () => drawn);
  if (!alert) return null;
  const { title, message, answers } = alert;
  const answer = (onPress?: () => void) => () => {
    draw();
    onPress?.();
  };
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent animationType="fade">
      {/* Buttons of its own: a second touch must not answer the next alert. */}
      <View key={shown} style={styles.backdrop}>
        <View accessibilityViewIsModal style={styles.dialog}>
          <ScrollView>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            {message ? <Text style={styles.message}>{message}</Text> : null}
            {answers.map(({ text, style = 'default', onPress }, index) => (
              <Pressable
                key={index}
                accessibilityRole="button"
                onPress={answer(onPress)}
                android_ripple={{ color: '#e0e0e0' }}
                style={styles.button}
              >
                <Text style={[styles.label, styles[style]]}>{text}</Text>
              </Pressable>
            ))}
          </ScrollView>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: 24, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  dialog: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 320,
    maxHeight: '100%',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  title: {
    margin: 24,
    marginHorizontal: 20,
    fontSize: 16,
    lineHeight: 24,
    fontFamily: 'Ronoto-Bold',
    color: '#232323',
    textAlign: 'center',
  },
  message: {
    marginTop: -16,
    marginBottom: 24,
    marginHorizontal: 20,
    fontSize: 14,
    lineHeight: 21,
    color: '#4f4f4f',
    textAlign: 'center',
  },
  button: { minHeight: 48, justifyContent: 'center', padding: 12, borderTopWidth: 1, borderColor: '#e0e0e0' },
  label: { fontSize: 16, lineHeight: 24, fontFamily: 'Ronoto-Bold', textAlign: 'center' },
  default: { color: '#1A2F62' },
  cancel: { color: '#4f4f4f' },
  destructive: { color: '#c62828' },
});
