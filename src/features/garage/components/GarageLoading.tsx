import { View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';
import { colors, ContentLoader } from '@/components/kv-mobile-components';

/** The shape of the garage until it is known whether the customer has one. */
export const GarageLoading = () => (
  <View
    style={{ flexGrow: 1, paddingHorizontal: 16, backgroundColor: colors.white }}
    aria-busy
    aria-label="Loading"
  >
    <ContentLoader animate height={420}>
      <Circle cx={18} cy={22} r={18} />
      <Rect x={46} y={10} width={180} height={24} rx={4} />
      <Rect x={0} y={57} width="100%" height={140} rx={8} />
      <Rect x={0} y={213} width="100%" height={66} rx={8} />
      <Rect x={0} y={320} width="100%" height={80} rx={5} />
    </ContentLoader>
  </View>
);
