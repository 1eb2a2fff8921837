import { View } from 'react-native';
import Svg, { ClipPath, G, Path, Rect } from 'react-native-svg';
import { mark } from '@/design-system/logos/mark';
import { words } from '@/design-system/logos/words';
import { colors } from '../colors/colors';
import { Definitions } from './Definitions';

const HEIGHT = 23.682;
const LINE_LEFT = 174;
/** Scales the mark to the height of the wordmark. */
const transform = `scale(${HEIGHT / 30}) translate(3 3)`;

/** Scales and moves a word of the logo, which is drawn 100 units high with absolute coordinates. */
const placeWord = (word: keyof typeof words, height: number, left: number, top: number) =>
  words[word].path.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_pair, x: string, y: string) => {
    const scale = height / 100;
    return `${(left + Number(x) * scale).toFixed(2)} ${(top + Number(y) * scale).toFixed(2)}`;
  });

const box = (left: number, top: number, width: number, height: number) =>
  `M${left} ${top}h${width}v${height}h${-width}z`;

/** The logo in one wide line, on a white background so that it is readable everywhere. */
export const KestrovaWordmark = () => (
  <View
    accessible
    role="img"
    aria-label="Kestrova Auto Parts"
    style={{ width: 280, maxWidth: '100%', aspectRatio: 280 / 24 }}
  >
    <Svg width="100%" height="100%" viewBox="0 0 280 24" fill="none">
      <G clipPath="url(#prefix__clip0)">
        <Path fill="#fff" d={box(1, 1, 22, 22)} />
        <Path fill="#fff" d={box(12, 0, 160, HEIGHT)} />
        <Path fill="#fff" d={box(171, 0, 109, HEIGHT)} />
        <Path
          fill={colors.orange2}
          fillRule="evenodd"
          transform={transform}
          d={`M-3 1a4 4 0 0 1 4-4h22a4 4 0 0 1 4 4v22a4 4 0 0 1-4 4H1a4 4 0 0 1-4-4z${mark.letter}`}
        />
        <Path fill={colors.red2} d={box(LINE_LEFT, 0.4, 106, 1.8)} />
        <Path fill={colors.red2} d={box(LINE_LEFT, 21.5, 106, 1.8)} />
        <Path
          fill="#000"
          fillRule="evenodd"
          transform={transform}
          d={mark.nut + placeWord('KESTROVA', 29, 35.6, -2.5) + placeWord('AUTO PARTS', 11.4, 217.4, 6.3)}
        />
      </G>
      <Definitions>
        <ClipPath id="prefix__clip0">
          <Rect width={280} height={HEIGHT} fill="#fff" />
        </ClipPath>
      </Definitions>
    </Svg>
  </View>
);
