import { Dimensions } from 'react-native';
import { device } from '@/platform/device';

/** How the photo pickers let the user crop a picture; without a size the picker takes its own. */
export function getCroppingSetting() {
  const width = device.os === 'ios' ? Dimensions.get('window').width * 2 : undefined;
  const height = width && (width * 4) / 3 - 20;
  return {
    cropping: true,
    freeForm: true,
    avoidEmptySpace: true,
    width,
    height,
    maxWidth: width,
    maxHeight: height,
    title: '',
    cancelText: 'キャンセル',
    chooseText: '選ぶ',
  };
}
