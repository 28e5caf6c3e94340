import { Fragment } from 'react';
import type { CompanyDepartment } from '@/api/rails/organisations';
import { BottomFixedButton } from '@/ui/BottomFixedButton';
import { Divider } from '@/ui/Divider';
import { HeroPage } from '@/ui/HeroPage';
import { PressableRow } from '@/ui/PressableRow';
import { DesignationRow } from './DesignationRow';
import type { useDepartmentChoice } from './useDepartmentChoice';

interface Props {
  departments?: CompanyDepartment[];
  choice: ReturnType<typeof useDepartmentChoice>;
  /** Shows what a department consists of; only its smallest parts can be chosen. */
  onOpen: (parts: CompanyDepartment[]) => void;
}

export function DepartmentList({ departments = [], choice, onOpen }: Props) {
  const { texts, chosen, choose, isBusy, connect } = choice;
  return (
    <>
      <HeroPage bottomButton={chosen && 'l'}>
        {departments.map((department) => {
          const { id, name, sub_departments: parts } = department;
          const isActive = id === chosen?.id;
          return (
            <Fragment key={id}>
              {parts?.length ? (
                <PressableRow narrow onPress={() => onOpen(parts)}>
                  <DesignationRow hasArrow>{name}</DesignationRow>
                </PressableRow>
              ) : (
                <PressableRow narrow checked={isActive} onPress={() => choose(department)}>
                  <DesignationRow isActive={isActive} mode="single">
                    {name}
                  </DesignationRow>
                </PressableRow>
              )}
              <Divider />
            </Fragment>
          );
        })}
      </HeroPage>
      {chosen && (
        <BottomFixedButton size="l" isLoading={isBusy} onPress={connect}>
          {texts.txtDesignationSubmit}
        </BottomFixedButton>
      )}
    </>
  );
}
