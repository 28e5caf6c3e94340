import { Image, StyleSheet, View } from 'react-native';
import type { DocumentNotice } from '@/api/rails/notifications';
import { pictureUrl } from '@/ui/pictureUrl';
import { ThemedText } from '@/ui/ThemedText';
import { DocumentIcon } from './icons';

const images = ['jpg', 'JPG', 'png', 'PNG', 'JPEG', 'jpeg'];

const getExtension = (fileName = '') => fileName.replace(/[?#].*/, '').replace(/.*\./, '');

interface Props {
  files: NonNullable<DocumentNotice['attached_files']>;
  imageText: string;
}

/** What a file is, or that there are several: the picture itself, or a sheet of paper. */
export function FileBlock({ files, imageText }: Props) {
  const single = files.length === 1 ? files[0] : undefined;
  const extension = single ? getExtension(single.file_name) : '';
  if (single && images.includes(extension)) {
    return <Image source={{ uri: pictureUrl(single.file_path) }} style={styles.block} />;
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
