import { Fragment } from 'react';
import { getYMDateTime } from '@/app/helpers/dates';
import { localeMonth } from '@/app/helpers/localeDates';
import { openRoute } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { Divider } from '@/ui/Divider';
import { AddButton, NotRegistered, RecordRow, Section } from './Section';
import { useHistory } from './useHistory';

export function IllnessSection({ patientId }: { patientId: number }) {
  const { illnesses } = useHistory();
  return (
    <Section title="txt_medical_history">
      {illnesses.map((item) => (
        <Fragment key={item.id}>
          <Divider />
          <RecordRow
            lines={[
              IMLocalized('txt_disease_name') + (item.dis_name ?? ''),
              IMLocalized('txt_disease_year') + localeMonth(getYMDateTime(item.year, item.month)),
              IMLocalized('txt_disease_status') + (item.current_situation ?? ''),
            ]}
            onEdit={() => openRoute('Member/AddDiseaseSelectScreen', { patientId, isEdit: true, item })}
          />
        </Fragment>
      ))}
      {!illnesses.length && <NotRegistered />}
      <AddButton onPress={() => openRoute('Member/AddDiseaseSelectScreen', { patientId, isEdit: false })}>
        {IMLocalized('txt_add_medical_history')}
      </AddButton>
    </Section>
  );
}
