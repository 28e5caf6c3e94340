import { View } from 'react-native';
import { MemberChip } from '@/ui/members/MemberChip';
import { useNotebookMember } from '../useNotebook';

/** Whom a dose is booked for. */
export const BookedMember = () => (
  <View style={{ marginBottom: 16 }}>
    <MemberChip member={useNotebookMember()} />
  </View>
);
