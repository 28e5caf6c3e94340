import { DialogWindow } from './DialogWindow';
import { FullPicture } from './FullPicture';

interface Props {
  /** Address of the picture; shown while there is one. */
  uri?: string;
  onClose: () => void;
}

/** One picture over everything, where the route of `ImageDetailScreen` would open below a modal. */
export function ImagePreviewModal({ uri, onClose }: Props) {
  return (
    <DialogWindow visible={!!uri} animationType="slide" statusBarTranslucent onRequestClose={onClose}>
      {uri && <FullPicture uri={uri} onClose={onClose} />}
    </DialogWindow>
  );
}
