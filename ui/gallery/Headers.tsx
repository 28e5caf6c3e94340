import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomButtonBar } from '@/ui/BottomButtonBar';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { GradientButton } from '@/ui/GradientButton';
import { PressableRow } from '@/ui/PressableRow';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ThemedText } from '@/ui/ThemedText';
import { Page } from './Page';
import { Sample } from './Sample';

export function Headers() {
  const [isActive, setActive] = useState(false);
  const [refreshed, setRefreshed] = useState(0);
  const title = (
    <ThemedText weight="bold" size="m3" color="primary" align="center">
      症状を選ぶ
    </ThemedText>
  );
  return (
    <Page>
      <Sample name="FloatingHeader">
        <View style={styles.screen}>
          <FloatingHeader back={() => {}} close={() => {}}>
            {title}
          </FloatingHeader>
        </View>
        <View style={styles.screen}>
          <FloatingHeader>{title}</FloatingHeader>
        </View>
      </Sample>
      <Sample name="ConsultationHeader">
        <View style={styles.screen}>
          <ConsultationHeader back={() => {}} close={() => {}} backgroundColor="white">
            {title}
          </ConsultationHeader>
        </View>
        <View style={styles.screen}>
          <ConsultationHeader leading={<ThemedText size="s3">1 / 8</ThemedText>}>{title}</ConsultationHeader>
        </View>
      </Sample>
      <Sample name="BottomButtonBar: in place, loading, sliding in">
        <View style={styles.screen}>
          <BottomButtonBar animationEnabled={false} icon="comments" label="相談は無料です">
            次へ
          </BottomButtonBar>
        </View>
        <View style={styles.screen}>
          <BottomButtonBar animationEnabled={false} isLoading>
            送信する
          </BottomButtonBar>
        </View>
        <View style={styles.screen}>
          <GradientButton size="s" onPress={() => setActive(true)}>
            入力を終える
          </GradientButton>
          <BottomButtonBar isActive={isActive} color="green2">
            登録する
          </BottomButtonBar>
        </View>
      </Sample>
      <Sample name="ScrollContainer: pull down to refresh">
        <View style={styles.screen}>
          <ScrollContainer pullToRefresh={() => setRefreshed((times) => times + 1)}>
            <ThemedText>{`更新 ${refreshed}回`}</ThemedText>
            {Array.from({ length: 8 }, (_, index) => (
              <PressableRow key={index} narrow onPress={() => {}}>
                <ThemedText>相談の記録 {index + 1}</ThemedText>
              </PressableRow>
            ))}
          </ScrollContainer>
        </View>
      </Sample>
    </Page>
  );
}

const styles = StyleSheet.create({
  screen: {
    height: 130,
    backgroundColor: '#f2f2f2',
    overflow: 'hidden',
    padding: 8,
  },
});
