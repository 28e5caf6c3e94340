import { StyleSheet, View } from 'react-native';
import { answerOpener, type ScreenProps } from '@/app/navigation';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { PatientList } from './PatientList';

/** Answers the id of the member whose records the opener shall show. */
export function PatientSelectModal({ route: { params } }: ScreenProps<'PatientSelectModal'>) {
  const { title, description, diseaseType, backTo, paramKey } = params;
  return (
    <Screen header={<FloatingHeader close={() => answerOpener(backTo)} statusBarColor="white" />}>
      <ScrollContainer>
        <View style={styles.list}>
          <PatientList
            title={title}
            description={description}
            diseaseType={diseaseType}
            onSelect={({ id }) => answerOpener(backTo, { [paramKey]: id })}
          />
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { padding: 8 },
});
