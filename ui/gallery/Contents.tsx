import { useNavigation } from '@react-navigation/native';
import { GradientButton } from '@/ui/GradientButton';
import { groups } from './groups';
import { Page } from './Page';

export function Contents() {
  const { navigate } = useNavigation<{ navigate: (name: string) => void }>();
  return (
    <Page>
      {Object.keys(groups).map((name) => (
        <GradientButton key={name} size="l" onPress={() => navigate(name)}>
          {name}
        </GradientButton>
      ))}
    </Page>
  );
}
