import { isSuspicion } from '@/app/consultation/doctorResponse';
import { Gradient } from '@/ui/Gradient';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

export const SuspectedDiseaseBadge = ({ children }: { children: string }) => (
  <Gradient
    color="primary"
    style={{ padding: 16, alignItems: 'center', borderRadius: primaryTheme.cornerRadius.m }}
  >
    <ThemedText color="white" weight="bold" size="m3" letterSpacing={2} align="center">
      {children}
    </ThemedText>
    <ThemedText color="white" size="s3">
      {isSuspicion(children) ? 'の疑いがあります' : 'お大事になさってください'}
    </ThemedText>
  </Gradient>
);
