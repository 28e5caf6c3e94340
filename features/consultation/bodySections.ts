import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';

export type BodyAngle = 'Front' | 'Back';

/** One part of a section; `x` and `y` are the centre of its marker on the figure. */
export interface SubBodyPart {
  id: number;
  name: string;
  angle: BodyAngle;
  x: number;
  y: number;
}

/** A box over the figure, which is 300 wide and 600 tall; a box may reach beyond it. */
export interface BodySection extends SubBodyPart {
  width: number;
  height: number;
  sub_body_parts: SubBodyPart[];
}

type PartRow = [id: number, name: TextKey, x: number, y: number];
type SectionBox = Omit<BodySection, 'name' | 'sub_body_parts'> & { name: TextKey };

function section({ name, ...box }: SectionBox, parts: PartRow[]): BodySection {
  const { angle } = box;
  return {
    ...box,
    name: IMLocalized(name),
    sub_body_parts: parts.map(([id, key, x, y]) => ({ id, name: IMLocalized(key), angle, x, y })),
  };
}

/**
 * The sections with their names in the language of this moment. The figure faces the viewer: its right arm and
 * leg stand on the left. The server knows no sides, so both arms and both legs share their ids.
 */
export const bodySections = (): BodySection[] => [
  section({ id: 1, name: 'txt_body_part_head', angle: 'Front', x: 100, y: 0, width: 100, height: 120 }, [
    [1, 'txt_head', 150, 35],
    [2, 'txt_neck', 150, 95],
    [3, 'txt_eye', 140, 52],
    [4, 'txt_nose', 150, 58],
    [5, 'txt_ear', 125, 55],
    [7, 'txt_mouth', 150, 71],
    [8, 'txt_cheek', 165, 65],
    [16, 'txt_Shoulder', 180, 110],
  ]),
  section({ id: 2, name: 'txt_right_arm', angle: 'Front', x: -13, y: 180, width: 90, height: 155 }, [
    [27, 'txt_forearm', 45, 250],
    [28, 'txt_elbow', 70, 210],
    [29, 'txt_wrist', 33, 290],
    [32, 'txt_palm', 25, 300],
    [33, 'txt_finger', 20, 320],
  ]),
  section({ id: 3, name: 'txt_body', angle: 'Front', x: 82, y: 130, width: 135, height: 205 }, [
    [21, 'txt_upper_arm', 90, 150],
    [17, 'txt_breast', 150, 170],
    [23, 'txt_waist', 195, 250],
    [39, 'txt_hip_joint', 195, 275],
    [22, 'txt_belly', 150, 260],
    [41, 'txt_public_area', 150, 300],
  ]),
  section({ id: 2, name: 'txt_left_arm', angle: 'Front', x: 223, y: 180, width: 90, height: 155 }, [
    [27, 'txt_forearm', 255, 250],
    [28, 'txt_elbow', 230, 210],
    [29, 'txt_wrist', 270, 290],
    [32, 'txt_palm', 275, 300],
    [33, 'txt_finger', 280, 320],
  ]),
  section({ id: 4, name: 'txt_lower_body', angle: 'Front', x: 80, y: 340, width: 140, height: 260 }, [
    [35, 'txt_things', 120, 350],
    [36, 'txt_knee', 125, 410],
    [37, 'txt_calf', 125, 450],
    [47, 'txt_ankle', 125, 540],
    [46, 'txt_leg', 123, 560],
    [35, 'txt_things_left', 180, 350],
    [36, 'txt_knee_left', 175, 410],
    [37, 'txt_calf_left', 175, 450],
    [47, 'txt_ankle_left', 175, 540],
    [46, 'txt_leg_left', 177, 560],
  ]),
  section({ id: 5, name: 'txt_back', angle: 'Back', x: 100, y: 130, width: 100, height: 200 }, [
    [18, 'txt_back_name', 150, 170],
    [23, 'txt_waist', 150, 250],
    [40, 'txt_butt', 180, 280],
    [42, 'txt_anal', 150, 290],
    [38, 'txt_hip_joint', 110, 250],
  ]),
];

/** The name of a part. Stored consultations also know the left leg's parts by ids of their own, 100 higher. */
export function bodyPartName(sectionId?: number, partId = 0): string | undefined {
  return bodySections()
    .filter(({ id }) => id === sectionId)
    .flatMap((section) => section.sub_body_parts)
    .find(({ id }) => id === partId || (sectionId === 4 && id + 100 === partId))?.name;
}
