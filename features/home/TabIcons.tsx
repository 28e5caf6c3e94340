import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from '@/ui/icons/IconFrame';

export function HomeTabIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M11.36 2.73a1 1 0 0 1 1.28 0l9 7.5a1 1 0 0 1 -1.28 1.54l-.36-.3v8.53a2 2 0 0 1 -2 2h-12a2 2 0 0 1 -2-2v-8.53l-.36.3a1 1 0 0 1 -1.28-1.54zM6 9.8v10.2h3v-5a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v5h3v-10.2l-6-5zM11 16v4h2v-4z"
      />
    </IconFrame>
  );
}

export function DoctorTabIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M12 2a4.8 4.8 0 0 1 0 9.6a4.8 4.8 0 0 1 0-9.6zM12 4a2.8 2.8 0 0 0 0 5.6a2.8 2.8 0 0 0 0-5.6zM7 13h10a4 4 0 0 1 4 4v4a1 1 0 0 1 -1 1h-16a1 1 0 0 1 -1-1v-4a4 4 0 0 1 4-4zM7 15a2 2 0 0 0 -2 2v3h14v-3a2 2 0 0 0 -2-2zM11.3 15.8h1.4v1h1v1.4h-1v1h-1.4v-1h-1v-1.4h1z"
      />
    </IconFrame>
  );
}

export function RecordTabIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M6 2h8a1 1 0 0 1 .7.3l5 5a1 1 0 0 1 .3.7v12a2 2 0 0 1 -2 2h-12a2 2 0 0 1 -2-2v-16a2 2 0 0 1 2-2zM6 4v16h12v-10.4h-4.6a1 1 0 0 1 -1-1v-4.6zM14.2 4.8v3h3zM12 18.4l-2.9-2.9a1.7 1.7 0 0 1 2.4-2.4l.5.5l.5-.5a1.7 1.7 0 0 1 2.4 2.4z"
      />
    </IconFrame>
  );
}
