import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/ui/Gradient';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { BodyImage } from './BodyImage';
import type { BodySection, SubBodyPart } from './bodySections';

interface Props {
  section: BodySection;
  parts: readonly SubBodyPart[];
  onPressPart: (part: SubBodyPart) => void;
  /** The part that is chosen at first. */
  defaultValue?: SubBodyPart;
}

const mapWidth = 300;

/** One section enlarged, with a marker on each of its parts. */
export function BodyPartMap({ section, parts, onPressPart, defaultValue }: Props) {
  const [chosen, setChosen] = useState(defaultValue);
  const scale = mapWidth / section.width;
  return (
    <View style={styles.column}>
      <View style={styles.caption} aria-live="polite">
        <ThemedText weight="bold" align="center">
          {chosen?.name ?? '選択されていません'}
        </ThemedText>
      </View>
      <View style={[styles.window, { height: section.height * scale, direction: 'ltr' }]}>
        <View style={{ position: 'absolute', left: -section.x * scale, top: -section.y * scale }}>
          <BodyImage angle={section.angle} width={300 * scale}>
            {parts.map((part) => {
              const isChosen = part.id === chosen?.id;
              return (
                <Touchable
                  key={`${part.id} ${part.x}`}
                  accessibilityRole="radio"
                  accessibilityLabel={part.name}
                  aria-checked={isChosen}
                  disabled={isChosen}
                  onPress={() => {
                    setChosen(part);
                    onPressPart(part);
                  }}
                  style={[styles.target, { left: part.x * scale - reach, top: part.y * scale - reach }]}
                >
                  <View style={[styles.marker, isChosen && styles.chosen]}>
                    {isChosen && <Gradient color="primary" style={styles.disc} />}
                  </View>
                </Touchable>
              );
            })}
          </BodyImage>
        </View>
      </View>
    </View>
  );
}

const radius = 15;
/** A thumb needs more room than the ring shows. */
const reach = 22;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16 },
  caption: {
    width: mapWidth,
    padding: 12,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
  },
  window: {
    width: mapWidth,
    overflow: 'hidden',
    borderRadius: primaryTheme.cornerRadius.m,
    // An outline takes no room from the window, so the markers stay in place.
    outlineWidth: 1,
    outlineStyle: 'solid',
    outlineColor: primaryTheme.color.primary,
  },
  target: { position: 'absolute', padding: reach - radius, borderRadius: reach },
  marker: {
    width: radius * 2,
    height: radius * 2,
    borderRadius: radius,
    borderWidth: 3,
    borderColor: primaryTheme.color.primary,
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  chosen: { borderColor: '#fff', boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)' },
  disc: { flex: 1, borderRadius: radius },
});
