import { useIsFocused } from '@react-navigation/native';
import { changed } from '@/api/client/changes';
import { tavroRailsApi } from '@/api/rails';
import { isAnswered } from '@/app/consultation/doctorResponse';
import { replaceRoute } from '@/app/navigation';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { useAwaited } from '@/app/useReturn';

/**
 * A consultation for the screen of those that have been answered, or of those that wait: a notice or an old list may
 * open either, which then gives way to the right one. It asks at each return: the doctor may have answered, or a coupon
 * been used.
 */
export function useConsultationRecord(id: number | undefined, shows: 'answered' | 'waiting') {
  const { token } = useAuth().state;
  const isFocused = useIsFocused();
  const isShownHere = (isDone: boolean) => isDone === (shows === 'answered');
  const { value: record, ...loading } = useLoaded(
    isFocused && id ? { id, token } : undefined,
    ['cancellation', 'check', 'coupon'],
    async ({ id, token }, whileWanted) => {
      const reply = await whileWanted(tavroRailsApi.consultation.singleConsultation(id, token));
      const record = resultOf(reply);
      // Whoever asks for an answer has read it.
      if (isAnswered(record)) void changed('reading');
      if (!isShownHere(isAnswered(record))) {
        replaceRoute(
          isAnswered(record)
            ? 'MedicalRecord/ConsultationRecord'
            : 'MedicalRecord/ConsultationWaitRecordScreen',
          { id },
        );
      }
      return record;
    },
  );
  const isRight = record?.id === id && !!record && isShownHere(isAnswered(record));
  useAwaited(isRight && shows === 'waiting' && !record.is_cancel, loading.reload);
  return { record: isRight ? record : undefined, ...loading };
}
