import { openRoute, type ScreenProps } from '@/app/navigation';
import { useFinishAuthProcessing } from '@/app/session/useFinishAuthProcessing';
import { ChatHeaderTitle } from '@/ui/ChatHeaderTitle';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Screen } from '@/ui/Screen';
import { DepartmentList } from './DepartmentList';
import { useDepartmentChoice } from './useDepartmentChoice';

/** The departments of a company: the user's own one joins the account to the company. */
export function DesignationSelectScreen({ route }: ScreenProps<'DesignationSelectScreen'>) {
  const { designation, code, isFromLoginSSO, isFromHomeTab } = route.params?.data ?? {};
  const finishAuthProcessing = useFinishAuthProcessing();
  const choice = useDepartmentChoice(code);
  if (!choice.hasOwner) return null;

  const close = () => {
    if (isFromLoginSSO) return finishAuthProcessing();
    openRoute('Tab/HomeTab', { showsAffiliation: true });
  };
  const canClose = isFromLoginSSO || isFromHomeTab;
  return (
    <Screen
      header={
        <FloatingHeader back={!canClose} close={canClose && close} statusBarColor="white">
          <ChatHeaderTitle color="primary">{choice.texts.txtDesignationHeader}</ChatHeaderTitle>
        </FloatingHeader>
      }
    >
      <DepartmentList
        departments={designation?.c_departments}
        choice={choice}
        onOpen={(data) => openRoute('SubDesignationSelectScreen', { data, code })}
      />
    </Screen>
  );
}
