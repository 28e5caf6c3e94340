import { memo } from 'react';
import type { TemperatureEntry } from '@/api/rails/dailyChecks';
import { openRoute } from '@/app/navigation';
import { TemperatureCard } from '../TemperatureCard';

/** A temperature that opens the answers given with it. The next page doesn't draw it anew. */
export const TemperatureRecordRow = memo(
  ({ entry, patientId }: { entry: TemperatureEntry; patientId?: number }) => (
    <TemperatureCard
      entry={entry}
      onPress={() =>
        openRoute('MedicalRecord/BodyTemperatureResultScreen', { temperatureId: entry.id, patientId })
      }
    />
  ),
);
TemperatureRecordRow.displayName = 'TemperatureRecordRow';
