import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';
import type { BodyAngle } from './bodySections';

interface Props {
  angle: BodyAngle;
  width: number;
  /** Laid over the figure, in the same frame. */
  children?: ReactNode;
}

/** A standing figure, drawn so that the places of the section table fall on what they name. */
export function BodyImage({ angle, width, children }: Props) {
  return (
    // A body isn't mirrored where lines run from right to left, and neither is what lies over it.
    <View style={{ width, height: width * 2, direction: 'ltr' }}>
      <View style={StyleSheet.absoluteFill} aria-hidden>
        <Svg width={width} height={width * 2} viewBox="0 0 300 600">
          {angle === 'Front' ? <Front /> : <Back />}
        </Svg>
      </View>
      {children}
    </View>
  );
}

const color = {
  skin: '#f7dcc5',
  face: '#fbe5d2',
  crease: '#d9a98a',
  suit: '#bfdcec',
  seam: '#8fb9d1',
  hair: '#5d4b43',
  strand: '#7a655b',
  pupil: '#3f332e',
  blush: '#f4b9a4',
  lip: '#c5685f',
};

const outline = {
  upper:
    'M151 74H138.5C138.5 88 139 95 136 99C129 106 113 108 101 112C89 116 83.5 126 82.5 140C81.5 156 75 172 68.5 187C64 197 60 205 56.5 216C50 230 39 246 34.5 262C31.5 273 28.5 281 26 288C24 292 19 296 16.5 302C15 306 14 311 13 315C12.3 318 15.8 319 16.8 316L18.6 310.5C17 317 15.5 323 15 328C14.7 331.5 18.6 332 19.3 328.7L21.8 318.5C21.3 324 20.7 328.5 20.6 332C20.6 335 24.5 335.3 25 332L27 319C27 323.5 26.8 327.5 27.2 330.5C27.7 333 31 332.7 31.3 330L32.4 317C32.8 320.5 33 323.5 33.7 325.5C34.6 327.5 37.2 327 37.2 324.5C37.3 316 38.3 309 39 303C39.6 298 40 294 41.5 290C46 281 55 268 62.5 254C68.5 243 75 230 78.5 219C84 206 95 186 101 163L110 150H151Z',
  leg: 'M98 262C93 285 94.5 320 99 350C102 372 107.5 388 108.5 404C109 414 105.5 424 105.5 440C105.5 468 115 500 117.5 528C118.3 538 117.5 546 113.5 554C109.5 561 106 567 106.5 572C107 578 114 580 122 580C130 580 135.5 578 136 572C136.5 565 134 555 133.5 546C133 530 138.5 500 142 470C144.5 448 142.5 428 142.5 414C142.5 398 147.5 370 149 340L151 300Z',
  ear: 'M127.5 50C123.5 47.5 121 51 122 56C122.8 61 125.5 64.5 129 63.5Z',
};

/** The suit's outline after its neck, whose depth differs from the back. */
const suitBody =
  'C122 107.5 117 108.5 112.5 109.5C113 128 110 146 101 160C104.5 182 107.5 200 106.5 218C105.5 236 99.5 248 97 264C93.5 288 94 312 96.5 332C113 337 133 336 148.5 331L151 318Z';

/** Draws its half of the figure on both sides. */
function Both({ children }: { children: ReactNode }) {
  return (
    <>
      {children}
      <G transform="matrix(-1 0 0 1 300 0)">{children}</G>
    </>
  );
}

function Body({ suitNeck, creases, seams }: { suitNeck: string; creases: string; seams: string }) {
  const line = { fill: 'none', strokeWidth: 1.2, strokeLinecap: 'round' } as const;
  return (
    <Both>
      <Path d={outline.upper} fill={color.skin} />
      <Path d={outline.leg} fill={color.skin} />
      <Path d={outline.ear} fill={color.skin} />
      <Path
        d={`M59.5 214C62 212 65 211 68 211.5M28 291C31.5 293.5 36 294.5 40 293.5${creases}`}
        {...line}
        stroke={color.crease}
      />
      <Path d={suitNeck + suitBody} fill={color.suit} />
      <Path d={seams} {...line} stroke={color.seam} />
    </Both>
  );
}

function Front() {
  return (
    <>
      <Body
        suitNeck="M151 126C141 126 131 120 126.5 106"
        creases="M117 402C116 410 119 417 124 418C130 418 134 412 134 404M113 573V577M118 574V578.5M123.5 574V579M140 106C143.5 108 146 109.5 147.5 111"
        seams="M150 250V254M112 172C118 184 138 186 146 178M104 282C115 296 132 308 147 315"
      />
      <Path
        d="M126.5 42C126 60 130 72 138 80C145 87 155 87 162 80C170 72 174 60 173.5 42C172 24 128 24 126.5 42Z"
        fill={color.face}
      />
      <Path
        d="M150 11C131 11 122.5 25 125.5 50C128 47 129 42 131 37C140 38 152 35 158 29C161 35 168 37 170 41C171 45 172.5 48 174.5 50C177.5 25 169 11 150 11Z"
        fill={color.hair}
      />
      <Both>
        <Path
          d="M135.5 46C138 44.3 141.5 44.3 144 45.5"
          fill="none"
          stroke={color.hair}
          strokeWidth={1.3}
          strokeLinecap="round"
        />
        <Ellipse cx={140} cy={52} rx={1.9} ry={2.4} fill={color.pupil} />
        <Circle cx={135.5} cy={63} r={4} fill={color.blush} opacity={0.5} />
      </Both>
      <G fill="none" strokeWidth={1.3} strokeLinecap="round">
        <Path d="M150 53C149.5 56 148 59 148.5 60.5C149.3 61.5 151 61.5 152 61" stroke={color.crease} />
        <Path d="M144 70.5C147 73.5 153 73.5 156 70.5" stroke={color.lip} />
      </G>
    </>
  );
}

function Back() {
  return (
    <>
      <Body
        suitNeck="M151 118C141 118 131 114 126.5 106"
        creases="M117 408C121 412 130 412 135 408M124.5 515C124 525 124 533 123 541"
        seams="M150 128V240M150 268V308M147 314C139 320 118 320 104 310M127 150C124 162 127 176 136 183"
      />
      <Path
        d="M150 12C131 12 124 26 125.5 44C126.5 58 130 76 138 84C145 87 155 87 162 84C170 76 173.5 58 174.5 44C176 26 169 12 150 12Z"
        fill={color.hair}
      />
      <Path
        d="M150 20C147 24 146.5 28 147.5 32M139 77C140 72 140 68 139 64M161 77C160 72 160 68 161 64M150 80V70"
        fill="none"
        stroke={color.strand}
        strokeWidth={1.2}
        strokeLinecap="round"
      />
    </>
  );
}
