import { AvatarRow } from '@/ui/AvatarRow';
import { ChatLabelPill } from '@/ui/ChatLabelPill';
import { ChatPatientLabel } from '@/ui/ChatPatientLabel';
import { DescriptionText } from '@/ui/DescriptionText';
import { Divider } from '@/ui/Divider';
import { LinkedText } from '@/ui/LinkedText';
import { OpenStatusChip } from '@/ui/OpenStatusChip';
import { PageTurner } from '@/ui/PageTurner';
import { PatientChip } from '@/ui/PatientChip';
import { PressableRow } from '@/ui/PressableRow';
import { RoundedAvatar } from '@/ui/RoundedAvatar';
import { SearchInput } from '@/ui/SearchInput';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { StatusBadge } from '@/ui/StatusBadge';
import { Page } from './Page';
import { Sample } from './Sample';

const picture =
  'data:image/svg+xml,' +
  encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path fill="#fc9" d="M0 0h9v9H0z"/><circle cx="4.5" cy="4.5" r="3" fill="#c63"/></svg>',
  );

export function Rows() {
  return (
    <Page>
      <Sample name="PressableRow, AvatarRow, Divider">
        <PressableRow onPress={() => {}}>
          <AvatarRow imageUri={picture} label="本人">
            山田 花子
          </AvatarRow>
        </PressableRow>
        <Divider />
        <PressableRow narrow onPress={() => {}}>
          <AvatarRow imageType="circle">山田 太郎</AvatarRow>
        </PressableRow>
        <Divider />
        <PressableRow narrow>
          <AvatarRow icon="capsule" label="3件">
            市販薬
          </AvatarRow>
        </PressableRow>
      </Sample>
      <Sample name="RoundedAvatar, ShadowAvatar, PatientChip" row>
        <RoundedAvatar size={48} image={{ uri: picture }} />
        <RoundedAvatar size={48} image="user" />
        <ShadowAvatar size={48} image={{ uri: picture }} />
        <ShadowAvatar size={48} image="user" />
        <PatientChip icon={{ uri: picture }}>花子</PatientChip>
        <PatientChip icon="user">太郎</PatientChip>
      </Sample>
      <Sample name="ChatPatientLabel, alone and in a ChatLabelPill" ground="#f2f2f2">
        <ChatPatientLabel icon="others">太郎</ChatPatientLabel>
        <ChatLabelPill backgroundColor="white">
          <ChatPatientLabel icon={{ uri: picture }}>山田 花子</ChatPatientLabel>
        </ChatLabelPill>
      </Sample>
      <Sample name="OpenStatusChip" row>
        <OpenStatusChip open>営業中</OpenStatusChip>
        <OpenStatusChip open={false}>営業終了</OpenStatusChip>
        <OpenStatusChip>1.2 km</OpenStatusChip>
      </Sample>
      <Sample name="SearchInput">
        <SearchInput placeholder="病状を検索" />
      </Sample>
      <Sample name="DescriptionText: highlighted passages stand apart">
        <DescriptionText>{'症状に合わせて**24時間いつでも**医師に相談できます。'}</DescriptionText>
      </Sample>
      <Sample name="LinkedText">
        <LinkedText size="m1">詳しくは https://tavro.example/help をご覧ください。</LinkedText>
      </Sample>
      <Sample name="PageTurner on the first page" ground="#f2f2f2">
        <PageTurner range={{ first: 1, last: 20, total: 45 }} showNext={() => {}} />
      </Sample>
      <Sample name="StatusBadge">
        <StatusBadge color="red">医師からの回答があります</StatusBadge>
        <StatusBadge color="primary">薬局やネットで購入できます→</StatusBadge>
      </Sample>
    </Page>
  );
}
