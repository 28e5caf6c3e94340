import { Image, StyleSheet, View } from 'react-native';
import type { DocumentNotice } from '@/api/rails/notifications';
import { pictureUrl } from '@/ui/pictureUrl';
import { ThemedText } from '@/ui/ThemedText';
import { DocumentIcon } from './icons';

const images = ['jpg', 'JPG', 'png', 'PNG', 'JPEG', 'jpeg'];

const getExtension = (fileName: string) => fileName.split('?')[0].split('#')[0].split('.').at(-1) ?? '';

interface Props {
  files: NonNullable<DocumentNotice['attached_files']>;
  imageText: string;
}

/** What a file is, or that there are several: the picture itself, or a sheet of paper. */
export function FileBlock({ files, imageText }: Props) {
  const extension = files.length === 1 ? getExtension(files[0].file_name) : '';
  if (images.includes(extension)) {
    return <Image source={{ uri: pictureUrl(files[0].file_path) }} style={styles.block} />;
  }
  return (
    <View style={[styles.block, styles.paper]}>
      {files.length > 1 && (
        <View style={styles.several}>
          <DocumentIcon stacked size={20} color="white" />
        </View>
      )}
      <DocumentIcon size={32} color="white" />
      <ThemedText size="s3" color="white">
        {extension === 'pdf' ? 'PDF' : `PNG / ${imageText}`}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: 100, height: 100 },
  paper: { alignItems: 'center', justifyContent: 'center', gap: 4, backgroundColor: '#eb5757' },
  several: { position: 'absolute', top: 6, right: 6 },
});
