import { StyleSheet, type TouchableOpacityProps } from 'react-native';
import { CloudUploadIcon } from '@/ui/icons/CloudUploadIcon';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

/** The empty place of a photo; the caller gives it its size, and other content where it wants any. */
export function UploadTile({
  text = 'アップロード',
  style,
  children,
  ...touchableProps
}: TouchableOpacityProps & { text?: string }) {
  return (
    <Touchable {...touchableProps} style={[styles.tile, style]}>
      {children ?? (
        <>
          <CloudUploadIcon color="gray4" size={30} />
          <ThemedText color="gray4" size="s3">
            {text}
          </ThemedText>
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: primaryTheme.color.gray4,
    borderRadius: primaryTheme.cornerRadius.s,
    backgroundColor: primaryTheme.color.gray6,
  },
});
