import { useNavigation } from '@react-navigation/native';
import { groups } from '@/ui/gallery/groups';
import { Page } from '@/ui/gallery/Page';
import { GradientButton } from '@/ui/GradientButton';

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
