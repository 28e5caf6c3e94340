import { goBack, type ScreenProps } from '@/app/navigation';
import { FullPicture } from './FullPicture';

export function ImageDetailScreen({ route }: ScreenProps<'ImageDetailScreen'>) {
  return <FullPicture uri={route.params.uri} onClose={goBack} />;
}
