import { StyleSheet, View } from 'react-native';
import { useDocument } from '@/app/resources/documents';
import { IMLocalized } from '@/i18n/IMLocalized';
import { DialogWindow } from '@/ui/DialogWindow';
import { WebviewDialog2 } from '@/ui/WebviewDialog2';

interface Props {
  onAccept: () => void;
  onCancel: () => void;
}

/** The terms of use over the last step of a sign-up with a municipal identity. */
export function CityTermsDialog({ onAccept, onCancel }: Props) {
  const html = useDocument('terms');
  return (
    <DialogWindow transparent onRequestClose={onCancel} aria-label={IMLocalized('txt_T&S')}>
      <View style={styles.backdrop}>
        <WebviewDialog2
          isOpen
          source={{ html }}
          acceptText={IMLocalized('txt_agree')}
          cancelText={IMLocalized('txt_close')}
          onClickAccept={onAccept}
          onClickCancel={onCancel}
        />
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: 80,
    paddingHorizontal: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
