import type { TemperatureEntry } from '@/api/rails/dailyChecks';
import { openNested } from '@/app/navigation';
import { TemperatureCard } from '../TemperatureCard';

/** A temperature that opens the answers given with it. */
export const TemperatureRecordRow = ({ entry }: { entry: TemperatureEntry }) => (
  <TemperatureCard
    entry={entry}
    onPress={() => openNested('MedicalRecord', 'BodyTemperatureResultScreen', { temperatureId: entry.id })}
  />
);
