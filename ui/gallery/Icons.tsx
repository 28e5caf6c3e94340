import { StyleSheet, View } from 'react-native';
import { BackArrowIcon } from '@/ui/icons/BackArrowIcon';
import { CheckIcon } from '@/ui/icons/CheckIcon';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { CloudUploadIcon } from '@/ui/icons/CloudUploadIcon';
import { GlobeIcon } from '@/ui/icons/GlobeIcon';
import { LocateIcon } from '@/ui/icons/LocateIcon';
import { MapIcon } from '@/ui/icons/MapIcon';
import { MapPinIcon } from '@/ui/icons/MapPinIcon';
import { NeedleIcon } from '@/ui/icons/NeedleIcon';
import { PhoneCallIcon } from '@/ui/icons/PhoneCallIcon';
import { RotateIcon } from '@/ui/icons/RotateIcon';
import { StarIcon } from '@/ui/icons/StarIcon';
import { UserCommentIcon } from '@/ui/icons/UserCommentIcon';
import { icons, IconSelector, type IconType } from '@/ui/IconSelector';
import { ThemedText } from '@/ui/ThemedText';
import { Page } from './Page';
import { Sample } from './Sample';

const white: IconType[] = ['arrowUp', 'arrowDown', 'arrowForward'];

export function Icons() {
  return (
    <Page>
      <Sample name="IconSelector: each type at 40 and at 20 px" row>
        {(Object.keys(icons) as IconType[]).map((type) => (
          <View key={type} style={[styles.cell, white.includes(type) && styles.dark]}>
            <View style={styles.pair}>
              <IconSelector type={type} size={40} color="#4f4f4f" />
              <IconSelector type={type} size={20} color="gradient" />
            </View>
            <ThemedText size="s2" color={white.includes(type) ? 'white' : 'gray1'}>
              {type}
            </ThemedText>
          </View>
        ))}
      </Sample>
      <Sample name="Icons without a type name" row>
        {[
          BackArrowIcon,
          CheckIcon,
          ChevronRightIcon,
          CloudUploadIcon,
          RotateIcon,
          UserCommentIcon,
          LocateIcon,
          MapIcon,
          MapPinIcon,
          PhoneCallIcon,
          GlobeIcon,
          ClockIcon,
          NeedleIcon,
          StarIcon,
        ].map((Icon) => (
          <View key={Icon.name} style={styles.pair}>
            <Icon size={40} color="gray2" />
            <Icon size={20} color="gradient" />
          </View>
        ))}
      </Sample>
    </Page>
  );
}

const styles = StyleSheet.create({
  cell: { width: 110, minHeight: 64, alignItems: 'center', justifyContent: 'flex-end', padding: 4 },
  dark: { backgroundColor: '#4f4f4f' },
  pair: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
});
