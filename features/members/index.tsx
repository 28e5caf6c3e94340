import type { ScreenProps } from '@/app/navigation';
import { SchoolDeptProvider } from '@/app/stores/schoolDept';
import { medicalHistoryRoutes } from '@/features/medicalHistory/medicalHistoryRoutes';
import { schoolRoutes } from '@/features/organisation/organisationRoutes';
import { wishRoutes } from '@/features/wishes/wishRoutes';
import { createStack } from '@/ui/createStack';
import { lazyScreen } from '@/ui/lazyScreen';
import { pickers } from '@/ui/pickers';
import { PatientAddModal } from './PatientAddModal';

const MemberStack = createStack<'Member'>({
  PatientAddModal,
  OnlineMedicalAddUser: lazyScreen(
    () => import('@/features/onlineMedical/insurance/OnlineMedicalAddUser'),
    'OnlineMedicalAddUser',
  ),
  ...schoolRoutes,
  ...medicalHistoryRoutes,
  ...wishRoutes,
  ...pickers,
});

/**
 * Adds a member to the account or edits one, whom the parameters of its first screen give. Each opening has its own
 * store, which ends with it. It is none of the `flows`: whatever it leads on to closes it.
 */
export default function Member({ route }: ScreenProps<'Member'>) {
  const { member = {} } = route.params?.params ?? {};
  return (
    <SchoolDeptProvider start={{ tempPatient: member, began: member }}>
      <MemberStack />
    </SchoolDeptProvider>
  );
}
