import { useState } from 'react';
import { openRoute } from '@/app/navigation';
import { useConsultation } from '@/app/stores/consultation';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { BodyFigure } from './BodyFigure';
import { bodySections, type BodySection } from './bodySections';
import { PatientHeader } from './PatientHeader';

const screenName = 'BodySectionSelect';

/** Asks where the complaint is: first the section of the body. */
export function BodySectionSelect() {
  const { state, dispatch } = useConsultation();
  const [sections] = useState(() => (state.patient ? bodySections() : []));

  const choose = (section: BodySection) => {
    dispatch({ type: 'UPDATE_BODY_SECTION_ID', id: section.id, screenName });
    dispatch({ type: 'UPDATE_ANSWER_INDEX', screenName });
    openRoute('Consultation/BodyPartSelect', section);
  };
  return (
    <Screen header={<PatientHeader />}>
      <ScrollContainer>
        <BodyFigure sections={sections} onPressSection={choose} />
      </ScrollContainer>
    </Screen>
  );
}
