import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from '@/ui/icons/IconFrame';

export function DizzyMehIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M12 2a10 10 0 0 0 -10 10a10 10 0 0 0 10 10a10 10 0 0 0 10-10a10 10 0 0 0 -10-10zM12 4a8 8 0 0 0 -8 8a8 8 0 0 0 8 8a8 8 0 0 0 8-8a8 8 0 0 0 -8-8zM8.7 8.5l-.9-.9a.85.85 0 0 0 -1.2 0a.85.85 0 0 0 0 1.2l.9.9l-.9.9a.85.85 0 0 0 0 1.2a.85.85 0 0 0 1.2 0l.9-.9l.9.9a.85.85 0 0 0 1.2 0a.85.85 0 0 0 0-1.2l-.9-.9l.9-.9a.85.85 0 0 0 0-1.2a.85.85 0 0 0 -1.2 0l-.9.9zM15.3 8.5l-.9-.9a.85.85 0 0 0 -1.2 0a.85.85 0 0 0 0 1.2l.9.9l-.9.9a.85.85 0 0 0 0 1.2a.85.85 0 0 0 1.2 0l.9-.9l.9.9a.85.85 0 0 0 1.2 0a.85.85 0 0 0 0-1.2l-.9-.9l.9-.9a.85.85 0 0 0 0-1.2a.85.85 0 0 0 -1.2 0l-.9.9zM16.3 15.8a.9.9 0 0 0 -.9-.9h-6.8a.9.9 0 0 0 -.9.9a.9.9 0 0 0 .9.9h6.8a.9.9 0 0 0 .9-.9z"
      />
    </IconFrame>
  );
}
