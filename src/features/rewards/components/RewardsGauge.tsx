import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSvgUriXml } from '@/components/kv-mobile-components/images/useSvgUriXml';
import { loyaltyAccountSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Credit } from '@/design-system/icons/icons';
import { Icon } from '@/design-system/icon/Icon';
import { SvgXml } from '@/platform/svg';

export const GAUGE_RATIO = 1.39;

/** Draws how far it is to the next reward. It keeps its place while the drawing is on its way, and also without one. */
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
