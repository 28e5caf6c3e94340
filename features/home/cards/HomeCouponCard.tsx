import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation';
import { CardSurface } from '@/ui/CardSurface';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { ThemedText } from '@/ui/ThemedText';
import { TicketIcon } from './TicketIcon';

export const HomeCouponCard = ({ title }: { title: string }) => (
  <CardSurface style={styles.card} onPress={() => openRoute('Consultation', { diseaseType: 'CouponList' })}>
    <TicketIcon size={30} color="green2" />
    <View style={styles.title}>
      <ThemedText color="green2" size="m1" weight="bold">
        {title}
      </ThemedText>
    </View>
    <ChevronRightIcon size={26} color="green2" />
  </CardSurface>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 24 },
  title: { flex: 1 },
});
