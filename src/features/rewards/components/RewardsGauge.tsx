import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSvgUriXml } from '@/components/kv-mobile-components/images/useSvgUriXml';
import { loyaltyAccountSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Credit } from '@/design-system/icons/icons';
import { Icon } from '@/design-system/icon/Icon';
import { SvgXml } from '@/platform/svg';

export const GAUGE_RATIO = 1.39;

/**
 * Shows the progress to the next reward, as an SVG from the back end. The gauge keeps its size while the SVG loads and
 * when that fails.
 */
export function RewardsGauge({ style, ...others }: ViewProps) {
  const { speedometerUrl } = useAppSelector(loyaltyAccountSelector) ?? {};
  const { xml, error } = useSvgUriXml(speedometerUrl);
  if (!speedometerUrl) return null;
  return (
    <View {...others} style={[styles.gauge, style]}>
      {xml ? (
        <SvgXml xml={xml} width="100%" height="100%" />
      ) : (
        !!error && <Icon svg={Credit} size={16} color="disabled" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: { aspectRatio: GAUGE_RATIO, alignItems: 'center', justifyContent: 'center' },
});
