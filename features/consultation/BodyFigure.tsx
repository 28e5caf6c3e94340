import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { RotateIcon } from '@/ui/icons/RotateIcon';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { BodyImage } from './BodyImage';
import type { BodyAngle, BodySection } from './bodySections';

interface Props {
  sections: readonly BodySection[];
  onPressSection: (section: BodySection) => void;
}

/** The whole figure, which can be turned, with a box over each of its sections. */
export function BodyFigure({ sections, onPressSection }: Props) {
  const [angle, setAngle] = useState<BodyAngle>('Front');
  return (
    <View style={styles.column}>
      <ThemedText align="center" accessibilityRole="header">
        {IMLocalized(angle === 'Front' ? 'txt_select_body_part' : 'txt_select_place_not_good_condition')}
      </ThemedText>
      <BodyImage angle={angle} width={300}>
        {sections
          .filter((section) => section.angle === angle)
          .map((section) => (
            <Touchable
              key={section.name}
              accessibilityLabel={section.name}
              onPress={() => onPressSection(section)}
              style={[
                styles.section,
                { left: section.x, top: section.y, width: section.width, height: section.height },
              ]}
            >
              <ThemedText weight="bold" align="center">
                {section.name}
              </ThemedText>
            </Touchable>
          ))}
      </BodyImage>
      <Touchable onPress={() => setAngle(angle === 'Front' ? 'Back' : 'Front')} style={styles.turn}>
        <RotateIcon color="primary" size={24} />
        <ThemedText weight="bold">{IMLocalized('txt_back')}</ThemedText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16 },
  section: {
    position: 'absolute',
    justifyContent: 'flex-end',
    borderWidth: 1,
    borderColor: primaryTheme.color.primary,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  turn: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: 300,
    height: 48,
    marginBottom: 24,
    borderRadius: 24,
    backgroundColor: '#fff',
    boxShadow: '0 3px 6px rgba(0, 0, 0, 0.15)',
  },
});
