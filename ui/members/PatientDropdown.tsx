import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { fullName, type PatientModel } from '@/api/rails/patientModel';
import { openRoute } from '@/app/navigation';
import type { RouteParams } from '@/app/routes';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { avatarImage } from '@/ui/avatarImage';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { RoundedAvatar } from '@/ui/RoundedAvatar';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { selectUserTexts } from './patientTexts';

interface Props {
  /** The heading of the list that opens */
  modal: Pick<RouteParams<'PatientSelectModal'>, 'title' | 'description' | 'diseaseType'>;
  patient?: Pick<PatientModel, 'profile_pic' | 'last_name' | 'first_name'>;
  disable?: boolean;
  /** Called with the id of the member who was chosen. */
  onSelected?: (patientId: number) => void;
}

/** The member whose records a screen shows. A choice comes back as the screen's parameter `patientId`. */
export function PatientDropdown({ modal, patient, disable = false, onSelected }: Props) {
  const selectUser = useScreenTexts(selectUserTexts);
  const route = useRoute();
  const tellHost = useEffectEvent((patientId: number) => onSelected?.(patientId));

  useEffect(() => {
    const { patientId } = (route.params ?? {}) as { patientId?: number };
    if (patientId) tellHost(patientId);
  }, [route]);

  return (
    <Touchable
      disabled={disable}
      onPress={() => openRoute('PatientSelectModal', { ...modal, backTo: route.key, paramKey: 'patientId' })}
      style={styles.pill}
    >
      <RoundedAvatar size={32} image={avatarImage(patient?.profile_pic)} />
      <ThemedText weight="bold" size="s35" style={styles.name}>
        {patient ? fullName(patient) : selectUser}
      </ThemedText>
      <ChevronDownIcon color="#4f4f4f" size={24} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    // Long names and large letters get the room they need: whose records these are must be readable.
    minWidth: 180,
    maxWidth: '100%',
    minHeight: 42,
    paddingStart: 5,
    paddingEnd: 4,
    borderRadius: 21,
    backgroundColor: '#fff',
  },
  name: { flexGrow: 1, flexShrink: 1, marginStart: 6 },
});
