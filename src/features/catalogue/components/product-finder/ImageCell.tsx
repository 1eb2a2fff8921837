import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Rect } from 'react-native-svg';
import { ContentLoader } from '@/components/kv-mobile-components';
import { useSvgUriXml } from '@/components/kv-mobile-components/images/useSvgUriXml';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { SvgXml } from '@/platform/svg';

const HEIGHT = 85;

interface ImageCellProps {
  imageUrl: string;
  value?: string;
  itemCount: number;
}

export function ImageCell({ imageUrl, value, itemCount }: ImageCellProps) {
  const { xml, loading } = useSvgUriXml(/^https?:\/\//.test(imageUrl) ? imageUrl : undefined);
  const width = (useWindowDimensions().width - 16 - 32 * itemCount) / itemCount;
  return (
    <View style={styles.cell}>
      {xml ? (
        <SvgXml xml={xml} testID="product-finder-cell-image" />
      ) : (
        <ContentLoader
          animate={loading}
          width={width}
          height={HEIGHT}
          aria-hidden
          testID="product-finder-cell-content-loader"
        >
          <Rect width={width} height={HEIGHT} rx={3} />
        </ContentLoader>
      )}
      <Subtitle size={2} aria-label={value} style={styles.value}>
        {value}
      </Subtitle>
    </View>
  );
}

const styles = StyleSheet.create({ cell: { alignItems: 'center' }, value: { textAlign: 'center' } });
